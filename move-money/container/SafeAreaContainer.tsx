import { getBoxStyles, SafeArea, useAppTheme } from '@tolvar/common-kit';
import type { ComponentProps, ReactNode } from 'react';

type Spacing = Omit<Parameters<typeof getBoxStyles>[0], 'flex' | 'bg'>;

export type ScreenContainerProps = Pick<
  ComponentProps<typeof SafeArea>,
  'filterEdges' | 'topInset' | 'bottomInset' | 'bg' | 'style'
> &
  Pick<Spacing, 'm' | 'my' | 'mx' | 'mt' | 'mr' | 'mb' | 'ml'> &
  Pick<Spacing, 'p' | 'py' | 'px' | 'pt' | 'pr' | 'pb' | 'pl'> & {
    flex?: number;
    children?: ReactNode;
  };

/** The ground of a screen where the host brings none of its own. */
export function SafeAreaContainer({
  children,
  style,
  flex = 1,
  bg,
  filterEdges,
  topInset,
  bottomInset,
  ...spacing
}: ScreenContainerProps) {
  const { background } = useAppTheme().colors;
  return (
    <SafeArea
      {...{ filterEdges, topInset, bottomInset }}
      bg={bg ?? background}
      style={[getBoxStyles(spacing).box, { flex }, style]}
    >
      {children}
    </SafeArea>
  );
}
