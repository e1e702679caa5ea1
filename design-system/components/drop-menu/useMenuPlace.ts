import { type ComponentRef, useRef, useState } from 'react';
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
  const [measured, setMeasured] = useState<{ trigger: Rectangle; side: Side }>();
  const [options, setOptions] = useState<{ width: number; height: number }>();

  function measureTrigger() {
    setMeasured(undefined);
    setOptions(undefined);
    childrenRef.current?.measureInWindow((x, y, width, height) => {
      const trigger = { x, y, width, height };
      // An open menu stays on its side, even if the keyboard closes.
      setMeasured({ trigger, side: chooseSide({ trigger, window }, keyboardAllowance) });
    });
  }

  function getMenuStyles(): ViewStyle {
    if (!measured) return { opacity: 0 };
    const { trigger, side } = measured;
    const surroundings = { trigger, options, window, screenPadding };
    return {
      ...computePosition(surroundings, side),
      ...getMenuWidth(surroundings, side),
      opacity: options ? 1 : 0,
    };
  }

  return {
    childrenRef,
    measureTrigger,
    getMenuLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      setOptions({ width: layout.width, height: layout.height }),
    menuStyles: getMenuStyles(),
    opensAbove: measured?.side.menuExceedsVerticalSpace ?? false,
  };
}
