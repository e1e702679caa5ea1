import { FieldErrorContainer } from '@tolvar/common-kit/forms';
import { CurrencyInput, type CurrencyInputProps } from '@tolvar/design-system';
import { type TypedFieldProps, useTypedField } from './useTypedField';

type CurrencyInputFieldProps = TypedFieldProps &
  Omit<CurrencyInputProps, keyof TypedFieldProps | 'value' | 'onChangeText' | 'ref' | 'error'> & {
    inputRef?: CurrencyInputProps['ref'];
  };

export function CurrencyInputField(props: CurrencyInputFieldProps) {
  const { inputRef, rest, field, isWrong, message, nextKey, onChangeText } =
    useCurrencyInputField(props);
  return (
    <FieldErrorContainer hasError={isWrong} fieldName={props.name}>
      <CurrencyInput
        {...rest}
        {...nextKey}
        ref={inputRef}
        value={field.value === undefined || field.value === null ? undefined : String(field.value)}
        onChangeText={onChangeText}
        onBlur={field.onBlur}
        hasError={isWrong}
        error={message}
      />
    </FieldErrorContainer>
  );
}

export function useCurrencyInputField({
  name,
  inputRef,
  hideErrorMessage,
  hasError,
  onNext,
  normalize,
  onChange,
  ...rest
}: CurrencyInputFieldProps) {
  const typed = useTypedField({ name, hideErrorMessage, hasError, onNext, normalize, onChange });
  return { ...typed, rest, inputRef };
}
