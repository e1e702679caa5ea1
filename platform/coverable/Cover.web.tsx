import { type ComponentRef, useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { CoverProps } from '.';

export function Cover({ isOpen = true, ...props }: CoverProps) {
  const view = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => {
    if (!isOpen) return;
    const menu = view.current as unknown as HTMLElement;
    const find = (selector: string) => menu.querySelector<HTMLElement>(selector);
    (find('[aria-checked="true"]') ?? find('button, [tabindex="0"]'))?.focus();
  }, [isOpen]);
  return <View {...props} ref={view} />;
}
