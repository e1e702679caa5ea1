import { Icon, type IconProps } from '../../icons/Icon';
import { useTestingIDs } from '../../test-ids/testingIds';
import { useFernlightProvider } from '../../theme/FernlightContext';
import { type ChipProps, PlainChip } from './PlainChip';

export type ActionableChipProps = ChipProps & {
  leadingIconProps?: IconProps;
  trailingIconProps?: IconProps;
};

/** A small button. */
export function ActionableChip({
  leadingIconProps,
  trailingIconProps,
  ...props
}: ActionableChipProps) {
  const { sizes } = useFernlightProvider().theme;
  const position = props.iconProps?.iconPosition;
  const ids = useTestingIDs(props.testID, props.testingIDs, {
    leftIcon: '{testID}-left-icon',
    rightIcon: '{testID}-right-icon',
  });
  return (
    <PlainChip
      {...props}
      hasLeftIcon={position === 'left' || (!!leadingIconProps && !trailingIconProps)}
      hasRightIcon={position === 'right' || (!!trailingIconProps && !leadingIconProps)}
      leftIcon={
        leadingIconProps && (
          <Icon
            size={sizes.s}
            {...leadingIconProps}
            {...ids?.leftIcon}
            style={[{ marginRight: sizes.nano }, leadingIconProps.style]}
          />
        )
      }
      rightIcon={
        trailingIconProps && (
          <Icon
            size={sizes.s}
            {...trailingIconProps}
            {...ids?.rightIcon}
            style={[{ marginLeft: sizes.nano }, trailingIconProps.style]}
          />
        )
      }
    />
  );
}
