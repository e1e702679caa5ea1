export { SnackBar, SnackBarContext, SnackBarProvider } from './SnackBar';
export type { SnackBarItem } from './SnackBarContent';
export { SnackBarPosition, snackBarType } from './snackBarLook';
