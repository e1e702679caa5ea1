import { type ComponentProps, type ComponentRef, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { useWindowName } from '../screen-reader';

export function SheetFrame({ ref, style, ...props }: ComponentProps<typeof View>) {
  const view = useRef<ComponentRef<typeof View>>(null);
  useImperativeHandle(ref, () => view.current as ComponentRef<typeof View>, []);
  useWindowName(() => view.current);
  return (
    <View {...props} ref={view} role="dialog" tabIndex={-1} style={[style, { outlineWidth: 0 }]} />
  );
}
