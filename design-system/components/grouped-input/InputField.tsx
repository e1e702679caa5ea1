import { useHintFadeAnimation } from '../../hooks/useHintFadeAnimation';
import { type TestingIDs, useTestingIDs } from '../../test-ids/testingIds';
import type { TextInputProps } from '../../text/Text';
import { styled } from '../../theme/styled';
import { BaseInput, BaseInputContainer, BasePlaceholder } from './baseStyles';

export type InputFieldProps = Omit<TextInputProps, 'style' | 'editable'> & {
  hintText?: string;
  hasError?: boolean;
  isFocused: boolean;
  isLastInput: boolean;
  isDisabled: boolean;
  isReadOnly: boolean;
  testingIDs?: TestingIDs<'container' | 'placeholder'>;
};

/** One input of the group. */
export function InputField({
  hintText,
  hasError = false,
  isFocused,
  isLastInput,
  isDisabled,
  isReadOnly,
  testingIDs,
  ...input
}: InputFieldProps) {
  const hintOpacity = useHintFadeAnimation({ value: input.value, isFocused });
  const ids = useTestingIDs(input.testID, testingIDs, {
    container: '{testID}-container',
    placeholder: '{testID}-placeholder',
  });
  return (
    <InputContainer
      {...{ hasError, isFocused, isLastInput, isDisabled, isReadOnly }}
      {...ids?.container}
    >
      {!!hintText && (
        <BasePlaceholder
          isDisabled={isDisabled}
          style={{ opacity: hintOpacity }}
          {...ids?.placeholder}
        >
          {hintText}
        </BasePlaceholder>
      )}
      <BaseInput
        accessibilityLabel={hintText}
        {...input}
        isDisabled={isDisabled}
        editable={!isDisabled && !isReadOnly}
      />
    </InputContainer>
  );
}

const InputContainer = styled(BaseInputContainer)<{ isLastInput: boolean }>({
  styles: ({ sizes }, { isLastInput }) => ({ flex: 1, marginRight: isLastInput ? 0 : sizes.micro }),
});
