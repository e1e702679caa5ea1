import { useFernlightProvider } from '../../theme/FernlightContext';
import { FormField, type FormFieldProps } from '../form-field/FormField';
import { BaseInputsContainer } from './baseStyles';
import { InputField } from './InputField';
import {
  type GroupedInputLogic,
  getStateNameByKey,
  useGroupedInputFieldProperties,
} from './useGroupedInputFieldProperties';

export type GroupedInputFieldProps = GroupedInputLogic &
  Pick<
    FormFieldProps,
    'label' | 'labelStyle' | 'renderLabel' | 'error' | 'helpText' | 'style' | 'testID'
  > & {
    isDisabled?: boolean;
    isReadOnly?: boolean;
    testingIDs?: { label?: string };
    bottomContentTestingIDs?: FormFieldProps['testingIDs'];
  };

/** One field around several inputs whose texts belong together. */
export function GroupedInputField(props: GroupedInputFieldProps) {
  const { isDisabled = false, isReadOnly = false, inputsProperties, testID } = props;
  const { label, labelStyle, renderLabel, style, error, helpText } = props;
  const { testingMapper = (id: string) => ({ testID: id }) } = useFernlightProvider();
  const group = useGroupedInputFieldProperties(props);

  const hasEnoughInputs = inputsProperties.length >= 2;
  if (!hasEnoughInputs) console.warn('Invalid number of inputs. Must be at leats 2.');

  return (
    <FormField
      {...{ label, labelStyle, renderLabel, style, error, helpText, testID }}
      showErrorIcon
      testingIDs={{ ...props.bottomContentTestingIDs, label: props.testingIDs?.label }}
    >
      <BaseInputsContainer>
        {hasEnoughInputs &&
          inputsProperties.map(({ initialValue: _, ...settings }, index) => {
            const isLastInput = index === inputsProperties.length - 1;
            return (
              <InputField
                key={index}
                {...settings}
                ref={(input) => {
                  group.inputRefs.current[index] = input;
                }}
                value={group.value[getStateNameByKey(index)] ?? ''}
                onFocus={group.handleFocus(index)}
                onBlur={group.handleBlur(index)}
                onChangeText={group.handleChange(index)}
                isFocused={group.inputWithFocus === index}
                isLastInput={isLastInput}
                isDisabled={isDisabled}
                isReadOnly={isReadOnly}
                returnKeyType={isLastInput ? 'default' : 'next'}
                onSubmitEditing={isLastInput ? undefined : group.handleFocusOnNextInput(index)}
                {...(testID && testingMapper(`${testID}-${index}`, index))}
              />
            );
          })}
      </BaseInputsContainer>
    </FormField>
  );
}
