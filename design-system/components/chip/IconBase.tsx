import { Icon, type IconProps } from '../../icons/Icon';
import { useFernlightProvider } from '../../theme/FernlightContext';

export type ChipIconProps = IconProps & { iconPosition?: 'left' | 'right' };

const SIZE = 20;

export function IconBase({
  hasText,
  iconPosition,
  isDisabled,
  fill,
  style,
  ...props
}: ChipIconProps & { hasText: boolean; isDisabled?: boolean }) {
  const { sizes, fdsColors } = useFernlightProvider().theme;
  const gap = {
    marginRight: hasText && iconPosition === 'left' ? sizes.nano : 0,
    marginLeft: hasText && iconPosition === 'right' ? sizes.nano : 0,
  };
  return (
    <Icon
      {...props}
      size={SIZE}
      fill={fill ?? (isDisabled ? fdsColors.body400 : undefined)}
      style={[gap, style]}
    />
  );
}
