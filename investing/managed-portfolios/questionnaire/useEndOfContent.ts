import { useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** So far before the end of the content it counts as reached, in points. */
const SUBMIT_OFFSET = 110;

/** Whether the client has once seen the end of a list, which is what these handlers are for. */
export function useEndOfContent() {
  const [isSubmitReached, setSubmitReached] = useState(false);
  const measured = useRef({ visible: 0, content: 0 });
  const check = (seen: number, content: number) => {
    if (seen && content && seen >= content - SUBMIT_OFFSET) setSubmitReached(true);
  };
  // A list that fits the window never scrolls.
  const measure = (change: Partial<typeof measured.current>) => {
    const { visible, content } = Object.assign(measured.current, change);
    check(visible, content);
  };
  return {
    isSubmitReached,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { layoutMeasurement, contentOffset, contentSize } = nativeEvent;
      check(layoutMeasurement.height + contentOffset.y, contentSize.height);
    },
    onLayout: ({ nativeEvent }: LayoutChangeEvent) =>
      measure({ visible: nativeEvent.layout.height }),
    onContentSizeChange: (_: number, content: number) => measure({ content }),
  };
}
