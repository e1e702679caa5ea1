import { lockAsync, OrientationLock, unlockAsync } from 'expo-screen-orientation';

export const lockToPortrait = () =>
  void lockAsync(OrientationLock.PORTRAIT_UP).catch(() => undefined);

export const unlockOrientation = () => void unlockAsync().catch(() => undefined);
