import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { defaultModalOptions } from '@tolvar/app';

export const defaultNestedModalOptions: NativeStackNavigationOptions = {
  headerShown: false,
  animation: 'default',
  presentation: 'modal',
};

export const defaultTransparentModalOptions: NativeStackNavigationOptions = {
  headerShown: false,
  gestureEnabled: false,
  animation: 'none',
  presentation: 'transparentModal',
};

export const defaultModalOptionsWithoutAnimation: NativeStackNavigationOptions = {
  ...defaultModalOptions,
  animation: 'none',
};
