import { FieldErrorContainer } from '@tolvar/common-kit/forms';
import { TextArea, type TextAreaProps } from '@tolvar/design-system';
import { type TypedFieldProps, useTypedField } from './useTypedField';

type TextAreaFieldProps = TypedFieldProps &
  Omit<TextAreaProps, keyof TypedFieldProps | 'value' | 'errorMessage'>;

export function TextAreaField(props: TextAreaFieldProps) {
  const { rest, value, isWrong, message, nextKey, onChangeText, onBlur } = useTextAreaField(props);
  return (
    <FieldErrorContainer hasError={isWrong} fieldName={props.name}>
      <TextArea
        {...rest}
        {...nextKey}
        value={typeof value === 'string' ? value : ''}
        onChange={onChangeText}
        onBlur={onBlur}
        hasError={isWrong}
        errorMessage={message}
      />
    </FieldErrorContainer>
  );
}

export const useTextAreaField = (props: TextAreaFieldProps) => useTypedField(props);
