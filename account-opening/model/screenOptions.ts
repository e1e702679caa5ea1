import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { defaultScreenOptions } from '@tolvar/app';
import { IS_ANDROID } from '@tolvar/platform/os';

export {
  defaultModalGroupOptions,
  defaultModalOptions,
  defaultScreenOptions,
  navigationStyles,
} from '@tolvar/app';

/** For the stacks within the flow. */
export const oaaScreenOptions: NativeStackNavigationOptions = {
  ...defaultScreenOptions,
  ...(IS_ANDROID && { animation: 'slide_from_right' }),
};
