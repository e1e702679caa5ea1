export const IS_IOS = false;
export const IS_ANDROID = true;
export const TEST_ID_AS_LABEL = false;
export const DRAWS_ELEVATION = false;
export const USE_NATIVE_DRIVER = false;
