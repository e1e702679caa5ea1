import { FieldErrorContainer } from '@tolvar/common-kit/forms';
import { CurrencyInput, type CurrencyInputProps } from '@tolvar/design-system';
import { type TypedFieldProps, useTypedField } from './useTypedField';

type CurrencyInputFieldProps = TypedFieldProps &
  Omit<
    CurrencyInputProps,
    keyof TypedFieldProps | 'value' | 'onChangeText' | 'onBlur' | 'ref' | 'error'
  > & { inputRef?: CurrencyInputProps['ref'] };

export function CurrencyInputField({ inputRef, ...props }: CurrencyInputFieldProps) {
  const { rest, value, isWrong, message, nextKey, ...handlers } = useCurrencyInputField(props);
  return (
    <FieldErrorContainer hasError={isWrong} fieldName={props.name}>
      <CurrencyInput
        {...rest}
        {...nextKey}
        {...handlers}
        ref={inputRef}
        value={String(value ?? '')}
        hasError={isWrong}
        error={message}
      />
    </FieldErrorContainer>
  );
}

export const useCurrencyInputField = (props: Omit<CurrencyInputFieldProps, 'inputRef'>) =>
  useTypedField(props);
