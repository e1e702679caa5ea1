import { type ComponentRef, useEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

export function Cover(props: ViewProps) {
  const view = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => {
    const menu = view.current as unknown as HTMLElement;
    const find = (selector: string) => menu.querySelector<HTMLElement>(selector);
    (find('[aria-checked="true"]') ?? find('button, [tabindex="0"]'))?.focus();
  }, []);
  return <View {...props} ref={view} />;
}
