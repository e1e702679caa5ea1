export { checkRules, type FormRule } from './checkRules';
export { createFormContext, type FormUpdate } from './createFormContext';
export {
  FlowHeader,
  type FlowHeaderProps,
  type FlowMenuItem,
} from './FlowHeader';
export { FormBox, type FormBoxProps, useFormSubmit } from './FormBox';
export { FieldErrorContainer, FormError } from './FormError';
export { FormFrame, type FormFrameProps, type FormGateProps } from './FormFrame';
export { ScrollToErrorContainer } from './scrollToError';
export { useAsyncCallback } from './useAsyncCallback';
export { type FormOptions, FormProvider, useForm } from './useForm';
export type { BodyRef } from './useFormFrame';
export { useTextField } from './useTextField';
