import {
  type ComponentRef,
  createContext,
  type ReactNode,
  type RefCallback,
  type RefObject,
  useMemo,
} from 'react';
import type { ScrollView, View } from 'react-native';

/** Time for the errors of a press to be drawn. */
const DELAY = 200;

type Anchor = ComponentRef<typeof View>;
type ScrollViewRef = RefObject<ComponentRef<typeof ScrollView> | null>;

type ScrollToError = {
  /** For the view that shows the error of that field. */
  onSetErrorBoxRef: (fieldName: string) => RefCallback<Anchor>;
  onFindErrorAndScroll: () => void;
};

export const ScrollToErrorContext = createContext<ScrollToError>({
  onSetErrorBoxRef: () => () => undefined,
  onFindErrorAndScroll: () => undefined,
});

type ScrollToErrorContainerProps = {
  scrollViewRef: ScrollViewRef;
  children: (actions: Pick<ScrollToError, 'onFindErrorAndScroll'>) => ReactNode;
};

export function ScrollToErrorContainer({ scrollViewRef, children }: ScrollToErrorContainerProps) {
  const { contextValue, onFindErrorAndScroll } = useScrollToError({ scrollViewRef });
  return (
    <ScrollToErrorContext.Provider value={contextValue}>
      {children({ onFindErrorAndScroll })}
    </ScrollToErrorContext.Provider>
  );
}

export function useScrollToError({ scrollViewRef }: { scrollViewRef: ScrollViewRef }) {
  const contextValue = useMemo<ScrollToError>(() => {
    const anchors = new Map<string, Anchor>();
    return {
      onSetErrorBoxRef: (fieldName) => (anchor) => {
        if (anchor) anchors.set(fieldName, anchor);
        else anchors.delete(fieldName);
      },
      onFindErrorAndScroll: () =>
        void setTimeout(async () => {
          const content = scrollViewRef.current?.getInnerViewRef();
          if (!content) return;
          const getTop = (anchor: Anchor) =>
            new Promise<number>((resolve) =>
              anchor.measureLayout(
                content,
                (_left, top) => resolve(top),
                () => resolve(Number.POSITIVE_INFINITY),
              ),
            );
          // Fields turn red one by one, so the first to register isn't always the topmost.
          const top = Math.min(...(await Promise.all([...anchors.values()].map(getTop))));
          if (Number.isFinite(top)) scrollViewRef.current?.scrollTo({ y: top, animated: true });
        }, DELAY),
    };
  }, [scrollViewRef]);
  return { contextValue, onFindErrorAndScroll: contextValue.onFindErrorAndScroll };
}
