import type { AppTheme } from '../theme/appTheme';

export type IconButtonVariant =
  'Primary' | 'Secondary' | 'Danger' | 'TextPrimary' | 'TextSecondary' | 'TextDanger';

/** From the size of a button to the size of its icon. */
export const iconSizesRelation = { 24: 16, 32: 20, 40: 24, 44: 24 } as const;

export type IconButtonSize = keyof typeof iconSizesRelation;

type Surface = { bg: string; borderColor?: string; borderWidth?: number };
type Look = {
  disabled: Surface;
  active: Surface;
  normal: Surface;
  disabledIcon: string;
  icon: string;
};

const framed = (bg: string, borderColor: string): Surface => ({ bg, borderColor, borderWidth: 1 });

export function getIconButtonLooks({
  green,
  red,
  grey,
  transparent,
}: AppTheme['colors']): Record<IconButtonVariant, Look> {
  const danger: Look = {
    disabled: { bg: red.lvl2 },
    active: { bg: red.lvl5 },
    normal: { bg: red.lvl4 },
    disabledIcon: grey.lvl1,
    icon: grey.lvl1,
  };
  const bare = {
    disabled: { bg: transparent },
    active: { bg: grey.lvl2 },
    normal: { bg: transparent },
  };
  return {
    Primary: {
      disabled: { bg: green.lvl2 },
      active: { bg: green.lvl6 },
      normal: { bg: green.lvl5 },
      disabledIcon: grey.lvl1,
      icon: grey.lvl1,
    },
    Secondary: {
      disabled: framed(transparent, grey.lvl4),
      active: framed(grey.lvl2, grey.lvl5),
      normal: framed(transparent, grey.lvl5),
      disabledIcon: grey.lvl4,
      icon: grey.lvl7,
    },
    Danger: danger,
    TextPrimary: { ...bare, disabledIcon: green.lvl2, icon: green.lvl5 },
    TextSecondary: { ...bare, disabledIcon: grey.lvl4, icon: grey.lvl7 },
    TextDanger: danger,
  };
}
