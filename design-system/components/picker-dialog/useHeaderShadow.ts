import { useCallback, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** Whether the list is scrolled under the header, if there is one. */
export function useHeaderShadow(hasHeader: boolean) {
  const [isScrolled, setScrolled] = useState(false);
  const hideShadow = useCallback(() => setScrolled(false), []);
  const onScroll = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      setScrolled(nativeEvent.contentOffset.y > 0),
    [],
  );
  return { showHeaderShadow: hasHeader && isScrolled, hideShadow, onScroll };
}
