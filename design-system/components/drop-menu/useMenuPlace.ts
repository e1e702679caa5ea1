import { type ComponentRef, useCallback, useRef, useState } from 'react';
import {
  type LayoutChangeEvent,
  useWindowDimensions,
  type View,
  type ViewStyle,
} from 'react-native';
import { chooseSide, computePosition, getMenuWidth, type Rectangle, type Side } from './placement';

/** Where a menu goes, from the place of its trigger and its own size, once both are known. */
export function useMenuPlace(screenPadding: number | undefined, keyboardAllowance = 0) {
  const childrenRef = useRef<ComponentRef<typeof View>>(null);
  const window = useWindowDimensions();
  const [trigger, setTrigger] = useState<Rectangle>();
  const [side, setSide] = useState<Side>();
  const [options, setOptions] = useState<{ width: number; height: number }>();

  const measureTrigger = useCallback(() => {
    setSide(undefined);
    setTrigger(undefined);
    setOptions(undefined);
    childrenRef.current?.measureInWindow((x, y, width, height) =>
      setTrigger({ x, y, width, height }),
    );
  }, []);
  const getMenuLayout = useCallback(
    ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      setOptions({ width: layout.width, height: layout.height }),
    [],
  );

  let menuStyles: ViewStyle = { opacity: 0 };
  if (trigger && !side) setSide(chooseSide({ trigger, window }, keyboardAllowance));
  if (trigger && side) {
    const surroundings = { trigger, options, window, screenPadding };
    menuStyles = {
      ...computePosition(surroundings, side),
      ...getMenuWidth(surroundings, side),
      opacity: options ? 1 : 0,
    };
  }

  return {
    childrenRef,
    measureTrigger,
    getMenuLayout,
    menuStyles,
    opensAbove: side?.menuExceedsVerticalSpace ?? false,
  };
}
