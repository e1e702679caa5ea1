import type { ComponentProps, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { usePressed } from '../../hooks/usePressed';
import { type TestingIDs, useTestingIDs } from '../../test-ids/testingIds';
import { TouchArea } from '../touch-area/TouchArea';
import { ChipContent, ChipLabel } from './ChipContent';
import type { ChipStyleType, CONTAINER, LABEL } from './chipLook';
import { type ChipIconProps, IconBase } from './IconBase';

export type ChipProps = Omit<
  ComponentProps<typeof TouchArea>,
  'style' | 'children' | 'ref' | 'disabled'
> & {
  styleType: ChipStyleType;
  text?: string;
  iconProps?: ChipIconProps;
  /** Shown pressed; in a row of choices, the selected one. */
  isPressed?: boolean;
  isDisabled?: boolean;
  isReadOnly?: boolean;
  hasError?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  testingIDs?: TestingIDs<'leftIcon' | 'label' | 'rightIcon' | 'checkIcon' | 'chevronIcon'>;
};

type PlainChipProps = ChipProps & {
  /** Drawn at an end where `iconProps` puts no icon. */
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  hasLeftIcon?: boolean;
  hasRightIcon?: boolean;
  containerTable?: typeof CONTAINER;
  labelTable?: typeof LABEL;
  leftIconID?: string;
  /** A finger on the chip colours its label too. */
  pressesLabel?: boolean;
};

/** A chip of one press target: what the actionable, the filter and the choice chips share. */
export function PlainChip({
  styleType,
  text,
  iconProps,
  isPressed = false,
  isDisabled = false,
  isReadOnly = false,
  hasError = false,
  style,
  testID,
  testingIDs,
  leftIcon,
  rightIcon,
  hasLeftIcon = iconProps?.iconPosition === 'left',
  hasRightIcon = iconProps?.iconPosition === 'right',
  containerTable,
  labelTable,
  pressesLabel = false,
  leftIconID,
  ...props
}: PlainChipProps) {
  const [isTouched, press] = usePressed(props);
  const ids = useTestingIDs(testID, testingIDs, {
    leftIcon: '{testID}-left-icon',
    label: '{testID}-label',
    rightIcon: '{testID}-right-icon',
  });
  const hasText = text !== undefined;
  const flags = { styleType, isDisabled, hasError };
  const icon = (position: 'left' | 'right') =>
    iconProps?.iconPosition === position && (
      <IconBase
        {...iconProps}
        {...ids?.[`${position}Icon`]}
        {...(position === 'left' && leftIconID && { testID: leftIconID })}
        hasText={hasText}
        isDisabled={isDisabled || isReadOnly}
      />
    );

  return (
    <TouchArea {...props} {...press} disabled={isDisabled || isReadOnly || hasError}>
      <ChipContent
        {...flags}
        isReadOnly={isReadOnly}
        isPressed={isPressed}
        isTouched={isTouched}
        containerTable={containerTable}
        hasText={hasText}
        hasLeftIcon={hasLeftIcon}
        hasRightIcon={hasRightIcon}
        style={style}
        testID={testID}
      >
        {icon('left') || leftIcon}
        {hasText && (
          <ChipLabel
            {...flags}
            {...ids?.label}
            isPressed={isPressed || (pressesLabel && isTouched)}
            labelTable={labelTable}
          >
            {text}
          </ChipLabel>
        )}
        {icon('right') || rightIcon}
      </ChipContent>
    </TouchArea>
  );
}
