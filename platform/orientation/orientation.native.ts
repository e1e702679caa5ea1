import { lockAsync, OrientationLock, unlockAsync } from 'expo-screen-orientation';

export const lockToPortrait = () =>
  void lockAsync(OrientationLock.PORTRAIT_UP).catch(() => undefined);

/** Lets the screen turn with the phone. */
export const unlockOrientation = () => unlockAsync().catch(() => undefined);
