import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Typography } from '../../text/Typography';
import { useFernlightProvider } from '../../theme/FernlightContext';
import {
  type ChipFlags,
  type ChipStyleType,
  CONTAINER,
  getChipPadding,
  getChipState,
  getContainerColors,
  LABEL,
} from './chipLook';

export type ChipContentProps = ChipFlags & {
  styleType: ChipStyleType;
  isReadOnly?: boolean;
  /** A finger rests on it. */
  isTouched?: boolean;
  containerTable?: typeof CONTAINER;
  hasText: boolean;
  /** Ends whose room an icon takes up. */
  hasLeftIcon: boolean;
  hasRightIcon: boolean;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** The pill that is seen. Its press target lies around it. */
export function ChipContent({
  styleType,
  isDisabled,
  isReadOnly,
  hasError,
  isPressed,
  isTouched,
  containerTable = CONTAINER,
  hasText,
  hasLeftIcon,
  hasRightIcon,
  children,
  style,
  testID,
}: ChipContentProps) {
  const { theme } = useFernlightProvider();
  const state = getChipState({
    isDisabled: isDisabled || isReadOnly,
    hasError,
    isPressed: isPressed || isTouched,
  });
  return (
    <View
      testID={testID}
      style={[
        {
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'center',
          flexShrink: 1,
          height: theme.sizes.m,
          borderRadius: theme.surface.borderRadius.xl,
          borderWidth: theme.surface.borderWidth.hairline,
          borderStyle: 'solid',
          paddingLeft: getChipPadding(theme, { styleType, hasText, hasIcon: hasLeftIcon }),
          paddingRight: getChipPadding(theme, { styleType, hasText, hasIcon: hasRightIcon }),
        },
        getContainerColors(theme, containerTable[styleType][state]),
        style,
      ]}
    >
      {children}
    </View>
  );
}

type ChipLabelProps = ChipFlags & {
  styleType: ChipStyleType;
  labelTable?: typeof LABEL;
  children?: ReactNode;
  style?: StyleProp<TextStyle>;
  testID?: string;
};

export function ChipLabel({
  styleType,
  labelTable = LABEL,
  isDisabled,
  hasError,
  isPressed,
  style,
  ...props
}: ChipLabelProps) {
  const { fdsColors } = useFernlightProvider().theme;
  const color = labelTable[styleType][getChipState({ isDisabled, hasError, isPressed })];
  return (
    <Typography
      {...props}
      variant="Cta2"
      numberOfLines={1}
      style={[{ textAlign: 'center', flexShrink: 1, color: fdsColors[color] }, style]}
    />
  );
}
