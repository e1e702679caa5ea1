import { BackHandler } from 'react-native';

/** The newest handler is asked first; true means that it took the press. */
export function onBack(handler: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}

/** The navigator listens to the phone's button by itself. */
export const onUnclaimedBack = (_handler: () => boolean) => () => undefined;
