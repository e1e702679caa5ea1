/**
 * A browser counts as an Android phone, but for three things that it can't do: a label would replace
 * every spoken name, elevation draws nothing, and no animation runs outside the page's script.
 */
export { DRAWS_ELEVATION, IS_ANDROID, IS_IOS, TEST_ID_AS_LABEL, USE_NATIVE_DRIVER } from './os';
