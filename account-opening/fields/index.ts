export { FieldErrorContainer, FormError } from '@tolvar/common-kit/forms';
export { CheckBoxField } from './CheckBoxField';
export { ChoiceField } from './ChoiceField';
export { CurrencyInputField } from './CurrencyInputField';
export { RadioButtonGroupField } from './RadioButtonGroupField';
export { TextAreaField } from './TextAreaField';
export { TextInputField as InputField } from './TextInputField';
