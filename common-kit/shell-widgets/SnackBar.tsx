import { createContext, type ReactNode, useEffect, useMemo, useRef, useState } from 'react';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useSafeBoxInsets } from '../hooks/useSafeBoxInsets';
import { SnackBarContent, type SnackBarItem } from './SnackBarContent';
import { DEFAULT_DURATION, SnackBarPosition } from './snackBarLook';

type SnackBars = {
  openSnackBar: (items: SnackBarItem[], duration?: number) => void;
  closeSnackBar: () => void;
  onChangeSnackBarPosition: (position: string) => void;
  isVisible: boolean;
};

export const SnackBarContext = createContext<SnackBars>({
  openSnackBar: () => undefined,
  closeSnackBar: () => undefined,
  onChangeSnackBarPosition: () => undefined,
  isVisible: false,
});

type Strip = { items: SnackBarItem[]; duration: number; isVisible: boolean };

/** Short messages over every screen. */
export function SnackBarProvider({ children }: { children?: ReactNode }) {
  const [showFromTop, setFromTop] = useState(false);
  const [strip, setStrip] = useState<Strip>({
    items: [],
    duration: DEFAULT_DURATION,
    isVisible: false,
  });
  const operations = useMemo(
    () => ({
      openSnackBar: (items: SnackBarItem[], duration = DEFAULT_DURATION) =>
        setStrip((shown) => ({
          items: shown.isVisible ? [...shown.items, ...items] : items,
          duration,
          isVisible: true,
        })),
      closeSnackBar: () => setStrip((shown) => ({ ...shown, isVisible: false })),
      onChangeSnackBarPosition: (position: string) => setFromTop(position === SnackBarPosition.TOP),
    }),
    [],
  );
  const value = useMemo(
    () => ({ ...operations, isVisible: strip.isVisible }),
    [operations, strip.isVisible],
  );
  return (
    <SnackBarContext.Provider value={value}>
      {children}
      <SnackBar
        items={strip.items}
        visible={strip.isVisible}
        duration={strip.duration}
        showFromTop={showFromTop}
        onClose={operations.closeSnackBar}
      />
    </SnackBarContext.Provider>
  );
}

type SnackBarProps = {
  items: SnackBarItem[];
  visible: boolean;
  duration: number;
  showFromTop: boolean;
  onClose: () => void;
};

const SLIDE = { duration: 300, easing: Easing.out(Easing.quad) };

export function SnackBar({ items, visible, ...props }: SnackBarProps) {
  const { top, bottom, fadeAnim, positionAnim } = useSnackBar({ visible, ...props });
  const moving = useAnimatedStyle(() => ({
    opacity: fadeAnim.value,
    transform: [{ translateY: positionAnim.value }],
  }));
  if (!visible) return null;
  return (
    <Animated.View
      role="alert"
      style={[
        { position: 'absolute', left: 0, right: 0 },
        props.showFromTop ? { top } : { bottom },
        moving,
      ]}
    >
      {items.map((item) => (
        <SnackBarContent key={item.parentId} {...item} />
      ))}
    </Animated.View>
  );
}

/** Slides the strip in from its border of the screen, and back to it after a while. */
function useSnackBar({ visible, duration, onClose, showFromTop }: Omit<SnackBarProps, 'items'>) {
  const { top, bottom } = useSafeBoxInsets();
  const start = showFromTop ? -top : bottom;
  const fadeAnim = useSharedValue(0);
  const positionAnim = useSharedValue(start);
  const close = useRef(onClose);
  close.current = onClose;

  useEffect(() => {
    if (!visible) {
      fadeAnim.value = 0;
      positionAnim.value = start;
      return;
    }
    fadeAnim.value = withTiming(1, SLIDE);
    positionAnim.value = withTiming(0, SLIDE);
    const leave = setTimeout(() => {
      fadeAnim.value = withTiming(0, SLIDE);
      positionAnim.value = withTiming(start, SLIDE);
    }, SLIDE.duration + duration);
    const end = setTimeout(() => close.current(), 2 * SLIDE.duration + duration);
    return () => {
      clearTimeout(leave);
      clearTimeout(end);
    };
  }, [visible, duration, start, fadeAnim, positionAnim]);

  return { top, bottom, fadeAnim, positionAnim };
}
