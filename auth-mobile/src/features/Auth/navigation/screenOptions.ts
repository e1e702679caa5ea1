import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { belowStatusBar } from '@tolvar/common-kit';
import { stackProps } from '@tolvar/common-kit/screens';
import { IS_ANDROID } from '@tolvar/platform/os';

export const defaultScreenOptions: NativeStackNavigationOptions = {
  ...stackProps.screenOptions,
  freezeOnBlur: true,
};

export const defaultModalOptions: NativeStackNavigationOptions = {
  headerShown: false,
  contentStyle: belowStatusBar,
};

export const defaultModalGroupOptions: NativeStackNavigationOptions = {
  presentation: 'modal',
  gestureEnabled: false,
};

export const leadCreationScreenOptions: NativeStackNavigationOptions = {
  ...defaultScreenOptions,
  ...(IS_ANDROID && { animation: 'slide_from_right' }),
};
