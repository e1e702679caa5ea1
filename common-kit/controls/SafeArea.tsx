import type { ReactNode } from 'react';
import type { ColorValue, StyleProp, ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

const edges = ['top', 'left', 'bottom', 'right'] as const;

type Props = {
  children?: ReactNode;
  /** Sides that the content may run under. */
  filterEdges?: readonly (typeof edges)[number][];
  topInset?: number;
  bottomInset?: number;
  bg?: ColorValue;
  style?: StyleProp<ViewStyle>;
};

/** Keeps its content clear of notches and the phone's bars. */
export function SafeArea({ children, filterEdges, topInset, bottomInset, bg, style }: Props) {
  return (
    <SafeAreaView
      edges={filterEdges && edges.filter((edge) => !filterEdges.includes(edge))}
      style={[
        topInset !== undefined && { paddingTop: topInset },
        bottomInset !== undefined && { paddingBottom: bottomInset },
        { flex: 1, backgroundColor: bg },
        style,
      ]}
    >
      {children}
    </SafeAreaView>
  );
}
