import { FormBox, type FormBoxProps } from '@tolvar/common-kit/forms';
import { OaaBox, type OaaBoxProps } from './OaaBox';

export type OaaFormBoxProps<Values extends object> = FormBoxProps<Values, OaaBoxProps>;

/** The frame around a form. */
export const OaaFormBox = <Values extends object>(props: OaaFormBoxProps<Values>) => (
  <FormBox Frame={OaaBox} {...props} />
);
