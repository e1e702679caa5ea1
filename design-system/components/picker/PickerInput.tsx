import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon } from '../../icons/Icon';
import { getTestingIdProperties } from '../../test-ids/testingIds';
import { Typography } from '../../text/Typography';
import { useFernlightProvider } from '../../theme/FernlightContext';
import { getSpokenField } from '../form-field/FieldLabel';
import { FormField, type FormFieldProps, hasErrorMessage } from '../form-field/FormField';
import { getValueColor } from '../input/baseStyles';
import { TouchArea } from '../touch-area/TouchArea';
import { PickerArrow, PickerBox, PickerHint } from './styles';

export type PickerFrameProps = Pick<
  FormFieldProps,
  'label' | 'labelStyle' | 'renderLabel' | 'helpText' | 'error' | 'showErrorIcon' | 'style'
>;

export type PickerInputProps = PickerFrameProps & {
  /** The text to show. */
  value?: string;
  hintText?: string;
  isFocused?: boolean;
  isDisabled?: boolean;
  isReadOnly?: boolean;
  /** Error look without a message. */
  hasError?: boolean;
  supportiveIconName?: string;
  supportiveIconColor?: string;
  hideArrowIcon?: boolean;
  /** Takes the place of the text and the hint. */
  renderInputContent?: () => ReactNode;
  onPress?: () => void;
  testID?: string;
};

/** The box of a field whose value is chosen in a dialog. */
export function PickerInput({
  value = '',
  hintText,
  isFocused = false,
  isDisabled = false,
  isReadOnly = false,
  hasError,
  supportiveIconName,
  supportiveIconColor,
  hideArrowIcon = false,
  renderInputContent,
  onPress,
  testID,
  ...frame
}: PickerInputProps) {
  const { theme } = useFernlightProvider();
  const { fdsColors, sizes } = theme;
  const isLocked = isDisabled || isReadOnly;
  const ids = getTestingIdProperties(
    testID
      ? {
          touchArea: `${testID}-input`,
          value: `${testID}-value`,
          hint: `${testID}-hint`,
          supportiveIcon: `${testID}-supportive-icon`,
        }
      : undefined,
  );

  const renderContent = () => {
    if (renderInputContent) return <View style={{ flex: 1 }}>{renderInputContent()}</View>;
    if (value) {
      return (
        <Typography
          variant="BodyM"
          numberOfLines={1}
          style={{ flex: 1, color: getValueColor(theme, { isDisabled }) }}
          {...ids?.value}
        >
          {value}
        </Typography>
      );
    }
    if (hintText && !isFocused) {
      return <PickerHint {...ids?.hint}>{hintText}</PickerHint>;
    }
    return <View style={{ flex: 1 }} />;
  };

  return (
    <FormField {...frame} testID={testID}>
      <TouchArea
        role="button"
        aria-expanded={isFocused}
        accessibilityLabel={
          renderInputContent && !value ? undefined : getSpokenField(frame.label, value || hintText)
        }
        disabled={isLocked}
        onPress={onPress}
        {...ids?.touchArea}
      >
        <PickerBox
          hasError={hasError || hasErrorMessage(frame.error)}
          isFocused={isFocused}
          isDisabled={isDisabled}
          isReadOnly={isReadOnly}
          style={{ justifyContent: 'space-between' }}
        >
          {supportiveIconName && (
            <Icon
              name={supportiveIconName}
              size={sizes.s}
              fill={
                supportiveIconColor ?? (isLocked ? fdsColors.body500 : fdsColors.bodyContrast100)
              }
              style={{ marginRight: sizes.nano }}
              {...ids?.supportiveIcon}
            />
          )}
          {renderContent()}
          {!hideArrowIcon && <PickerArrow isUp={isFocused} isLocked={isLocked} />}
        </PickerBox>
      </TouchArea>
    </FormField>
  );
}
