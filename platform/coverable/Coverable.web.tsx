import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { CoverableProps } from '.';

export function Coverable({ isCovered, ...props }: CoverableProps) {
  const focused = useRef<Element | null>(null);
  useLayoutEffect(() => {
    if (isCovered) focused.current = document.activeElement;
    else if (focused.current instanceof HTMLElement) focused.current.focus({ preventScroll: true });
  }, [isCovered]);
  return <View {...props} {...{ 'aria-hidden': isCovered, inert: isCovered }} />;
}
