import { Dimensions } from 'react-native';

/** Windows up to this height leave no room for the usual space around a dialog. */
export const SMALL = 600;

export const isSmallDevice = (height: number) => height <= SMALL;

export const IS_SMALL_DEVICE = isSmallDevice(Dimensions.get('window').height);
