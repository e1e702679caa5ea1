import { USE_NATIVE_DRIVER } from '@tolvar/platform/os';
import { useCallback, useState } from 'react';
import { Animated } from 'react-native';
import { useMenuPlace } from './useMenuPlace';

const DURATION = 150;

/** A menu in a window of its own, which fades in when the window shows and out before it goes. */
export function useDropMenuAnimation(screenPadding: number | undefined) {
  const [isOpen, setOpen] = useState(false);
  const [isClosing, setClosing] = useState(false);
  const [opacity] = useState(() => new Animated.Value(0));
  const place = useMenuPlace(screenPadding);

  const fade = useCallback(
    (toValue: number) =>
      new Promise<void>((resolve) => {
        Animated.timing(opacity, {
          toValue,
          duration: DURATION,
          useNativeDriver: USE_NATIVE_DRIVER,
          isInteraction: false,
        }).start(() => resolve());
      }),
    [opacity],
  );

  return {
    isOpen,
    isClosing,
    opacity,
    childrenRef: place.childrenRef,
    getMenuLayout: place.getMenuLayout,
    menuStyles: place.menuStyles,
    setModalRendered: () => void fade(1),
    openMenu() {
      place.measureTrigger();
      setOpen(true);
    },
    async closeMenu() {
      setClosing(true);
      await fade(0);
      setClosing(false);
      setOpen(false);
    },
  };
}
