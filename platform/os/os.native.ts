import { Platform } from 'react-native';

export const IS_IOS = Platform.OS === 'ios';
export const IS_ANDROID = !IS_IOS;
export const TEST_ID_AS_LABEL = IS_ANDROID;
export const DRAWS_ELEVATION = IS_ANDROID;
export const USE_NATIVE_DRIVER = true;
