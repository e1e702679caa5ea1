export {
  canReach,
  closeRoute,
  getRouteName,
  navigate,
  navigationRef,
  returnTo,
  useRootNavigation,
  useScreenNavigation,
} from './navigation';
export { typeRoutes } from './typeRoutes';
