import { getInitialRouteParams } from '@tolvar/app';
import { ModalRoute } from '../model/routes';
import { GAScreenNames } from '../model/screenNames';
import { BrimvelKorvane } from './BrimvelKorvane';
import { BrimvelKorvaneAdded, BrimvelKorvaneRemoved } from './BrimvelKorvaneChanged';

const logged = (route: string) =>
  getInitialRouteParams({ screenName: GAScreenNames[route] ?? route, category: 'korvane' });

/** For every stack from which a client can get to Korvane. */
export const korvaneModals = [
  { name: ModalRoute.BrimvelKorvane, component: BrimvelKorvane },
  {
    name: ModalRoute.BrimvelKorvaneAdded,
    component: BrimvelKorvaneAdded,
    initialParams: logged(ModalRoute.BrimvelKorvaneAdded),
  },
  {
    name: ModalRoute.BrimvelKorvaneRemoved,
    component: BrimvelKorvaneRemoved,
    initialParams: logged(ModalRoute.BrimvelKorvaneRemoved),
  },
];
