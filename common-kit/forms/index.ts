export type { FormRule } from './checkRules';
export { FieldErrorContainer, FormError } from './FormError';
export { ScrollToErrorContainer } from './scrollToError';
export { useAsyncCallback } from './useAsyncCallback';
export { type FormOptions, FormProvider, useForm } from './useForm';
export { useTextField } from './useTextField';
