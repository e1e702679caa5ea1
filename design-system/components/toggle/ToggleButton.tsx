import type { LayoutChangeEvent } from 'react-native';
import { usePressed } from '../../hooks/usePressed';
import { Icon, type IconProps } from '../../icons/Icon';
import { Typography } from '../../text/Typography';
import { useFernlightProvider } from '../../theme/FernlightContext';
import { getButtonOpacity } from '../checkbox/buttonOpacity';
import { TouchArea } from '../touch-area/TouchArea';
import { getLabelColor, getPressedColor, type ToggleVariant } from './toggleLook';

type Props = {
  value: string;
  variant: ToggleVariant;
  isSelected: boolean;
  isDisabled: boolean;
  isRightButton?: boolean;
  onPress: (value: string) => void;
  onLayout: (event: LayoutChangeEvent) => void;
  widthMode: 'maxContent' | 'fullWidth';
  iconProps?: IconProps;
  iconOnly: boolean;
  touchableIds?: { testID: string };
  labelIds?: { testID: string };
};

export function ToggleButton({
  value,
  variant,
  isSelected,
  isDisabled,
  isRightButton = false,
  onPress,
  onLayout,
  widthMode,
  iconProps,
  iconOnly,
  touchableIds,
  labelIds,
}: Props) {
  const { fdsColors, sizes, surface, typography } = useFernlightProvider().theme;
  const [isPressed, press] = usePressed();
  const state = { variant, isSelected, isDisabled, isRightButton };
  const isLit = isPressed && !isSelected && !isDisabled;

  return (
    <TouchArea
      role="radio"
      aria-checked={isSelected}
      {...press}
      {...touchableIds}
      disabled={isDisabled}
      onPress={() => onPress(value)}
      onLayout={onLayout}
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'center',
        height: sizes.m,
        opacity: getButtonOpacity(isPressed),
        paddingHorizontal: sizes.xxs,
        borderRadius: surface.borderRadius.xl,
        backgroundColor: isLit ? getPressedColor(fdsColors, state) : 'transparent',
        ...(widthMode === 'fullWidth' ? { flex: 1 } : { flexShrink: 1 }),
      }}
    >
      {iconProps && (
        <Icon
          width={sizes.s}
          height={sizes.s}
          fill={isDisabled ? fdsColors.body400 : fdsColors.bodyContrast400}
          {...iconProps}
          style={[{ marginRight: iconOnly ? 0 : sizes.micro }, iconProps.style]}
        />
      )}
      {!iconOnly && (
        <Typography
          numberOfLines={1}
          ellipsizeMode="tail"
          {...labelIds}
          style={{
            flexShrink: 1,
            color: getLabelColor(fdsColors, state),
            fontSize: typography.fontSize.xs,
            lineHeight: typography.lineHeight.xs,
            fontFamily: typography.fontFamily.body.semiBold,
          }}
        >
          {value}
        </Typography>
      )}
    </TouchArea>
  );
}
