import { FieldErrorContainer } from '@tolvar/common-kit/forms';
import { TextArea, type TextAreaProps } from '@tolvar/design-system';
import { type TypedFieldProps, useTypedField } from './useTypedField';

type TextAreaFieldProps = TypedFieldProps &
  Omit<TextAreaProps, keyof TypedFieldProps | 'value' | 'errorMessage'>;

export function TextAreaField(props: TextAreaFieldProps) {
  const { rest, field, isWrong, message, nextKey, onChangeText, ...handlers } =
    useTextAreaField(props);
  return (
    <FieldErrorContainer hasError={isWrong} fieldName={props.name}>
      <TextArea
        {...rest}
        {...nextKey}
        {...handlers}
        value={typeof field.value === 'string' ? field.value : ''}
        onChange={onChangeText}
        hasError={isWrong}
        errorMessage={message}
      />
    </FieldErrorContainer>
  );
}

export function useTextAreaField({
  name,
  hideErrorMessage,
  hasError,
  onNext,
  onFocus,
  onBlur,
  normalize,
  onChange,
  ...rest
}: TextAreaFieldProps) {
  const typed = useTypedField({ name, hideErrorMessage, hasError, onNext, normalize, onChange });
  return {
    ...typed,
    rest,
    onFocus,
    onBlur: (event: Parameters<NonNullable<TextAreaProps['onBlur']>>[0]) => {
      typed.field.onBlur();
      onBlur?.(event);
    },
  };
}
