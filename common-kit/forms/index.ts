export { checkRules, type FormRule } from './checkRules';
export { FieldErrorContainer, FormError, type FormErrorProps } from './FormError';
export {
  ScrollToErrorContainer,
  ScrollToErrorContext,
  useScrollToError,
} from './scrollToError';
export { useAsyncCallback } from './useAsyncCallback';
export { type FormActions, type FormOptions, FormProvider, useForm } from './useForm';
export { useTextField } from './useTextField';
