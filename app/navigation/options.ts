import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { belowStatusBar } from '@tolvar/common-kit';
import { IS_ANDROID } from '@tolvar/platform/os';

const CARD_RADIUS = IS_ANDROID ? 0 : 16;

export const navigationStyles = {
  cardStyle: { borderTopLeftRadius: CARD_RADIUS, borderTopRightRadius: CARD_RADIUS },
};

const hidden = { headerShown: false } as const;

export const defaultScreenOptions: NativeStackNavigationOptions = hidden;
export const navigatorDefaultScreenOptions: NativeStackNavigationOptions = hidden;
export const defaultVerticalModalOptions: NativeStackNavigationOptions = hidden;

export const defaultSettingsScreen: NativeStackNavigationOptions = {
  ...hidden,
  freezeOnBlur: false,
};

export const defaultModalGroupOptions: NativeStackNavigationOptions = {
  presentation: 'modal',
  gestureEnabled: false,
};

export const defaultModalOptions: NativeStackNavigationOptions = {
  ...hidden,
  contentStyle: { ...navigationStyles.cardStyle, ...belowStatusBar },
};

/** Drawn over the screen that stays in sight below. */
export const fullScreenModalOptions: NativeStackNavigationOptions = {
  ...hidden,
  presentation: 'transparentModal',
};
