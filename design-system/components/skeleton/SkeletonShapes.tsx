import type { ReactElement } from 'react';
import { type DimensionValue, type StyleProp, View, type ViewStyle } from 'react-native';
import type { TypographyVariant } from '../../text/Typography';
import { useFernlightProvider } from '../../theme/FernlightContext';
import { Skeleton } from './Skeleton';

type ShapeProps = { width?: DimensionValue; style?: StyleProp<ViewStyle> };

const HEIGHTS: Record<TypographyVariant, number> = {
  DisplayXL: 38,
  DisplayL: 30,
  DisplayM: 24,
  DisplayS: 20,
  DisplayXS: 16,
  Subtitle: 16,
  Overline: 8,
  Cta1: 14,
  Cta2: 12,
  BodyL: 16,
  BodyM: 14,
  BodyS: 12,
  Note: 8,
};

const Pill = ({ height, ...props }: ShapeProps & { height: number }) => (
  <Skeleton {...props} height={height} radius={height / 2} />
);

export function SkeletonButton({
  size = 'medium',
  ...props
}: ShapeProps & { size?: 'medium' | 'small' }) {
  const { sizes } = useFernlightProvider().theme;
  return <Pill {...props} height={size === 'small' ? sizes.m : sizes.xl} />;
}

export const SkeletonInput = (props: ShapeProps) => {
  const { sizes } = useFernlightProvider().theme;
  return <Pill {...props} height={sizes.xl} />;
};

export const SkeletonChip = (props: ShapeProps) => {
  const { sizes } = useFernlightProvider().theme;
  return <Pill {...props} height={sizes.m} />;
};

export const SkeletonToggle = SkeletonChip;

export const SkeletonSwitcher = ({ width = 32, ...props }: ShapeProps) => {
  const { sizes } = useFernlightProvider().theme;
  return <Pill {...props} width={width} height={sizes.xxxs} />;
};

export const SkeletonTypography = ({
  variant,
  ...props
}: ShapeProps & { variant: TypographyVariant }) => <Pill {...props} height={HEIGHTS[variant]} />;

export const SkeletonIcon = ({
  size = 'medium',
  style,
}: Pick<ShapeProps, 'style'> & { size?: 'medium' | 'large' }) => {
  const { sizes } = useFernlightProvider().theme;
  return (
    <Skeleton shape="circle" radius={(size === 'large' ? sizes.m : sizes.s) / 2} style={style} />
  );
};

const Choice = ({ style, children }: Pick<ShapeProps, 'style'> & { children: ReactElement }) => {
  const { sizes } = useFernlightProvider().theme;
  return (
    <View style={[{ flexDirection: 'row', alignItems: 'center' }, style]}>
      <Skeleton shape="circle" radius={10} style={{ marginRight: sizes.xxxs }} />
      {children}
    </View>
  );
};

export const SkeletonCheckbox = ({
  width,
  textSize,
  style,
}: ShapeProps & { textSize?: 'medium' | 'small' }) => (
  <Choice style={style}>
    <SkeletonTypography variant={textSize === 'small' ? 'BodyS' : 'BodyM'} width={width} />
  </Choice>
);

export const SkeletonRadioButton = ({ width, style }: ShapeProps) => (
  <Choice style={style}>
    <Pill width={width} height={14} />
  </Choice>
);

type Shape<Name extends string, Component extends (props: never) => unknown> = {
  shape: Name;
} & Parameters<Component>[0];

export type SkeletonShapesProps =
  | Shape<'Button', typeof SkeletonButton>
  | Shape<'Checkbox', typeof SkeletonCheckbox>
  | Shape<'Typography', typeof SkeletonTypography>
  | Shape<'Icon', typeof SkeletonIcon>
  | Shape<'Input' | 'RadioButton' | 'Chip' | 'Switcher' | 'Toggle', typeof SkeletonInput>;

const PLAIN = {
  Input: SkeletonInput,
  RadioButton: SkeletonRadioButton,
  Chip: SkeletonChip,
  Switcher: SkeletonSwitcher,
  Toggle: SkeletonToggle,
};

/** The skeleton of a control, by the control's name. */
export function SkeletonShapes(props: SkeletonShapesProps) {
  switch (props.shape) {
    case 'Button':
      return <SkeletonButton {...props} />;
    case 'Checkbox':
      return <SkeletonCheckbox {...props} />;
    case 'Typography':
      return <SkeletonTypography {...props} />;
    case 'Icon':
      return <SkeletonIcon {...props} />;
    default: {
      if (!Object.hasOwn(PLAIN, props.shape)) return null;
      const Plain = PLAIN[props.shape];
      return <Plain width={props.width} style={props.style} />;
    }
  }
}
