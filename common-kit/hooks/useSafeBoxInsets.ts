import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** What lies under the phone's bars; `minimum` where a screen wants at least that much below. */
export function useSafeBoxInsets(minimum = 0) {
  const { top, bottom } = useSafeAreaInsets();
  return { top, bottom: Math.max(bottom, minimum), hasBottomNotch: bottom > 0 };
}
