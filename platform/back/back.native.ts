import { BackHandler } from 'react-native';

/** The newest handler is asked first; true means that it took the press. */
export function onBack(handler: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}
