import type { InputProps } from '@tolvar/design-system';
import type { FieldValidationResult } from '../../../model/fieldValidation';
import type { TouchedFields } from '../useAddressFields';

/** What the section gives both forms. They only show it, and report what the client does. */
export type AddressFormProps<Values, Field extends string> = {
  address: Values;
  errors: FieldValidationResult<string>;
  /** Only their messages are shown. */
  touched: TouchedFields;
  onHandleChange: (field: Field, value: string) => void;
  onFocus?: InputProps['onFocus'];
  isReadOnly?: boolean;
  testID?: string;
};

export const getErrorOf =
  ({ errors }: FieldValidationResult<string>, touched: TouchedFields) =>
  (field: keyof TouchedFields) =>
    touched[field] ? errors[field] : undefined;
