import type { AppTheme } from '../theme/appTheme';

export const DEFAULT_DURATION = 5000;

export const snackBarType = {
  success: 'success',
  warning: 'warning',
  error: 'error',
  info: 'info',
} as const;

export type SnackBarType = (typeof snackBarType)[keyof typeof snackBarType];

export const SnackBarPosition = { TOP: 'top', BOTTOM: 'bottom' } as const;

export const snackBarIcons: Record<SnackBarType, string> = {
  success: 'check',
  warning: 'cautionOutline',
  error: 'errorOutline',
  info: 'check',
};

type Levels = AppTheme['colors']['green'];

const getColors = ({ lvl1, lvl3, lvl7 }: Levels, icon: string) => ({
  background: lvl1,
  border: lvl3,
  text: lvl7,
  icon,
});

export const getColorByType = ({ green, yellow, red, grey }: AppTheme['colors']) => ({
  success: getColors(green, green.lvl4),
  warning: getColors(yellow, yellow.lvl5),
  error: getColors(red, red.lvl4),
  info: { background: grey.lvl3, border: grey.lvl4, text: grey.lvl7, icon: grey.lvl4 },
});
