import { ModalRoute } from '../model/routes';
import { toScreen } from './toScreen';

const changed = () => import('../korvane/BrimvelKorvaneChanged');

/** For every stack from which a client can get to Korvane. */
export const korvaneModals = [
  toScreen(
    ModalRoute.BrimvelKorvane,
    async () => (await import('../korvane/BrimvelKorvane')).BrimvelKorvane,
  ),
  toScreen(
    ModalRoute.BrimvelKorvaneAdded,
    async () => (await changed()).BrimvelKorvaneAdded,
    'korvane',
  ),
  toScreen(
    ModalRoute.BrimvelKorvaneRemoved,
    async () => (await changed()).BrimvelKorvaneRemoved,
    'korvane',
  ),
];
