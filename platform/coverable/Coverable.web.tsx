import { type ComponentRef, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { CoverableProps } from '.';

export function Coverable({ isCovered, ...props }: CoverableProps) {
  const view = useRef<ComponentRef<typeof View>>(null);
  const focused = useRef<HTMLElement>(undefined);
  useLayoutEffect(() => {
    const page = view.current as unknown as HTMLElement;
    const element = document.activeElement;
    if (!isCovered) focused.current?.focus({ preventScroll: true });
    focused.current =
      isCovered && element instanceof HTMLElement && page.contains(element) ? element : undefined;
  }, [isCovered]);
  return <View {...props} ref={view} {...{ 'aria-hidden': isCovered, inert: isCovered }} />;
}
