export { checkRules, type FormRule } from './checkRules';
export {
  ScrollToErrorContainer,
  ScrollToErrorContext,
  useScrollToError,
} from './scrollToError';
export { useAsyncCallback } from './useAsyncCallback';
export { type FormActions, type FormOptions, FormProvider, useForm } from './useForm';
