import { type TestingIDs, useTestingIDs } from '../../test-ids/testingIds';
import { Typography } from '../../text/Typography';
import { useFernlightProvider } from '../../theme/FernlightContext';
import { getSpokenField } from '../form-field/FieldLabel';
import { FormField, type FormFieldProps, hasErrorMessage } from '../form-field/FormField';
import { getValueColor } from '../input/baseStyles';
import type { PickerFrameProps } from '../picker/PickerInput';
import { PickerArrow, PickerBox, PickerHint } from '../picker/styles';
import { TouchArea } from '../touch-area/TouchArea';
import type { Country } from './countries';
import { Flag } from './Flag';

export type CountryPickerInputProps = PickerFrameProps & {
  country?: Country;
  hintText?: string;
  /** Whether the dialog is open. */
  isFocused?: boolean;
  isDisabled?: boolean;
  isReadOnly?: boolean;
  /** Error look without a message. */
  hasError?: boolean;
  onPress?: () => void;
  testID?: string;
  testingIDs?: TestingIDs<
    | 'inputTouchable'
    | 'flagText'
    | 'valueText'
    | 'hintText'
    | 'arrowView'
    | 'labelText'
    | 'errorIcon'
    | 'errorText'
    | 'helpText'
  >;
};

export function CountryPickerInput({
  country,
  hintText,
  isFocused = false,
  isDisabled = false,
  isReadOnly = false,
  hasError = false,
  onPress,
  testID,
  testingIDs,
  ...frame
}: CountryPickerInputProps) {
  const { theme } = useFernlightProvider();
  const isLocked = isDisabled || isReadOnly;
  const ids = useTestingIDs(testID, testingIDs, {
    inputTouchable: '{testID}-input',
    flagText: '{testID}-flag',
    valueText: '{testID}-value',
    hintText: '{testID}-hint',
    arrowView: '{testID}-arrow',
  });
  const frameIDs: FormFieldProps['testingIDs'] = { ...testingIDs, label: testingIDs?.labelText };

  return (
    <FormField {...frame} testID={testID} testingIDs={frameIDs}>
      <TouchArea
        role="button"
        aria-expanded={isFocused}
        accessibilityLabel={getSpokenField(frame.label, country?.name ?? hintText)}
        disabled={isLocked}
        onPress={onPress}
        {...ids?.inputTouchable}
      >
        <PickerBox
          hasError={hasError || hasErrorMessage(frame.error)}
          {...{ isFocused, isDisabled, isReadOnly }}
          style={{ justifyContent: 'flex-end' }}
        >
          {country && (
            <>
              <Flag style={{ fontSize: 25, opacity: isDisabled ? 0.5 : 1 }} {...ids?.flagText}>
                {country.emojiFlag}
              </Flag>
              <Typography
                numberOfLines={1}
                style={{ flex: 1, color: getValueColor(theme, { isDisabled }) }}
                {...ids?.valueText}
              >
                {country.name}
              </Typography>
            </>
          )}
          {!country && !!hintText && !isFocused && (
            <PickerHint {...ids?.hintText}>{hintText}</PickerHint>
          )}
          <PickerArrow isUp={isFocused} isLocked={isLocked} {...ids?.arrowView} />
        </PickerBox>
      </TouchArea>
    </FormField>
  );
}
