import { FieldErrorContainer } from '@tolvar/common-kit/forms';
import { Input, type InputProps } from '@tolvar/design-system';
import { type TypedFieldProps, useTypedField } from './useTypedField';

type TextInputFieldProps = TypedFieldProps &
  Omit<InputProps, keyof TypedFieldProps | 'value' | 'onChangeText' | 'ref' | 'error'> & {
    inputRef?: InputProps['ref'];
    /** Stands in where the form has no error for the field. */
    error?: string;
  };

export function TextInputField(props: TextInputFieldProps) {
  const { inputRef, rest, field, isWrong, message, nextKey, ...handlers } = useInputField(props);
  return (
    <FieldErrorContainer hasError={isWrong} fieldName={props.name}>
      <Input
        {...rest}
        {...nextKey}
        {...handlers}
        ref={inputRef}
        value={typeof field.value === 'string' ? field.value : String(field.value ?? '')}
        hasError={isWrong}
        error={message}
      />
    </FieldErrorContainer>
  );
}

export function useInputField({
  name,
  inputRef,
  hideErrorMessage,
  hasError,
  error,
  onNext,
  onFocus,
  onBlur,
  normalize,
  onChange,
  ...rest
}: TextInputFieldProps) {
  const typed = useTypedField({
    name,
    hideErrorMessage,
    hasError,
    error,
    onNext,
    normalize,
    onChange,
  });
  return {
    ...typed,
    rest,
    inputRef,
    onFocus,
    onBlur: (event: Parameters<NonNullable<InputProps['onBlur']>>[0]) => {
      typed.field.onBlur();
      onBlur?.(event);
    },
  };
}
