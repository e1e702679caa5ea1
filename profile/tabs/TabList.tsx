import { useSafeBoxInsets, useUpdateEffect } from '@tolvar/common-kit';
import { type ComponentRef, type ReactNode, useRef } from 'react';
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';

type Props = {
  children: ReactNode;
  /** Another one brings the list back to its top. */
  record?: object;
  contentContainerStyle?: StyleProp<ViewStyle>;
  testID: string;
};

/** The items of one tab of the profile. */
export function TabList({ record, contentContainerStyle, ...props }: Props) {
  const { bottom } = useSafeBoxInsets(16);
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  useUpdateEffect(() => list.current?.scrollTo({ y: 0, animated: true }), [record]);
  return (
    <ScrollView
      {...props}
      ref={list}
      style={{ flex: 1 }}
      contentContainerStyle={[{ paddingBottom: bottom }, contentContainerStyle]}
    />
  );
}
