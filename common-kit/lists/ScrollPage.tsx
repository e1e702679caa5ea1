import { type ComponentRef, createContext, useState } from 'react';
import type { ScrollViewProps, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedRef,
  useScrollOffset,
  useSharedValue,
} from 'react-native-reanimated';

/** What the lists on a page need to know of it. */
export type Page = {
  /** How far it is scrolled. */
  offset: SharedValue<number>;
  /** Changes when something on it has grown or shrunk, and lists may have moved. */
  length: SharedValue<number>;
  /** What scrolls: lists measure their place on it. */
  getContent: () => ComponentRef<typeof View> | null | undefined;
};

export const PageContext = createContext<Page | undefined>(undefined);

/** A scroll view on which a `List` may stand anywhere, among other things. */
export function ScrollPage({ onContentSizeChange, ...props }: ScrollViewProps) {
  const view = useAnimatedRef<Animated.ScrollView>();
  const offset = useScrollOffset(view);
  const length = useSharedValue(0);
  const [page] = useState<Page>({
    offset,
    length,
    getContent: () => view.current?.getInnerViewRef(),
  });
  return (
    <PageContext value={page}>
      <Animated.ScrollView
        {...props}
        ref={view}
        onContentSizeChange={(width, height) => {
          length.value = height;
          onContentSizeChange?.(width, height);
        }}
      />
    </PageContext>
  );
}
