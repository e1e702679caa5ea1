import { RoutesManager } from '../registries/routesManager';

/** The first screens of the lines of business; only there do the tabs and the drawer's swipe help. */
export const isRootScreen = (route: string | undefined) =>
  !route ||
  RoutesManager.getBottomTabRoutes().some(({ configs }) => configs.initialRoute === route);
