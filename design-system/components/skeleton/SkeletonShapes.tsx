import type { ReactElement } from 'react';
import { type DimensionValue, type StyleProp, View, type ViewStyle } from 'react-native';
import type { TypographyVariant } from '../../text/Typography';
import { useFernlightProvider } from '../../theme/FernlightContext';
import type { FernlightTheme } from '../../theme/types';
import { Skeleton } from './Skeleton';

type ShapeProps = { width?: DimensionValue; style?: StyleProp<ViewStyle> };

const getTextHeights = ({
  sizes,
}: Pick<FernlightTheme, 'sizes'>): Record<TypographyVariant, number> => ({
  DisplayXL: sizes.l - 2,
  DisplayL: sizes.m - 2,
  DisplayM: sizes.s,
  DisplayS: sizes.xs,
  DisplayXS: sizes.xxs,
  Subtitle: sizes.xxs,
  Overline: sizes.micro,
  Cta1: sizes.xxxs + 2,
  Cta2: sizes.xxxs,
  BodyL: sizes.xxs,
  BodyM: sizes.xxxs + 2,
  BodyS: sizes.xxxs,
  Note: sizes.micro,
});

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
}: ShapeProps & { variant: TypographyVariant }) => {
  const { theme } = useFernlightProvider();
  return <Pill {...props} height={getTextHeights(theme)[variant]} />;
};

export const SkeletonIcon = ({
  size = 'medium',
  style,
}: Pick<ShapeProps, 'style'> & { size?: 'medium' | 'large' }) => {
  const { sizes } = useFernlightProvider().theme;
  return (
    <Skeleton shape="circle" radius={(size === 'large' ? sizes.m : sizes.s) / 2} style={style} />
  );
};

const besideCircle = { flexShrink: 1 };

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
    <SkeletonTypography
      variant={textSize === 'small' ? 'BodyS' : 'BodyM'}
      width={width}
      style={besideCircle}
    />
  </Choice>
);

export const SkeletonRadioButton = ({ width, style }: ShapeProps) => {
  const { sizes } = useFernlightProvider().theme;
  return (
    <Choice style={style}>
      <Pill width={width} height={sizes.xxxs + 2} style={besideCircle} />
    </Choice>
  );
};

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
