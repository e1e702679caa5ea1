import { type ComponentProps, type ComponentRef, useLayoutEffect, useRef } from 'react';
// biome-ignore lint/style/noRestrictedImports: it is what the app's own text is made of.
import { Text } from 'react-native';

/** In percent. */
const SMALLEST = 50;

/** A line that gets smaller until it fits. A browser would cut it. */
export function FittingText(props: ComponentProps<typeof Text>) {
  const text = useRef<ComponentRef<typeof Text>>(null);
  useLayoutEffect(() => {
    const line = text.current as unknown as HTMLElement;
    line.style.removeProperty('zoom');
    for (let size = 95; size >= SMALLEST && line.scrollWidth > line.clientWidth; size -= 5) {
      line.style.setProperty('zoom', `${size}%`);
    }
  });
  return <Text {...props} ref={text} />;
}
