import { lockAsync, OrientationLock } from 'expo-screen-orientation';

export const lockToPortrait = () =>
  void lockAsync(OrientationLock.PORTRAIT_UP).catch(() => undefined);
