export {
  useActionSheet,
  useConstCallback,
  useModalScreen,
  useMount,
  useTinyWindowSize,
  useUpdateEffect,
} from '@tolvar/common-kit';
export { useAsyncCallback } from '@tolvar/common-kit/forms';
export { useAmplitude, useContentScroll } from '../analytics';
export { useStaggeredRollout } from '../toggles';
export {
  useAccountNameByDetailType,
  useApplicationNameByType,
  useFinishAccountApplication,
} from './application';
export { useConst, useIsFirstMount, useRouteNameTestId } from './general';
export {
  useCreateApplication,
  useCreatePortfolioQuestionnaire,
  useDeleteApplication,
  useGetAccounts,
  useGetApplication,
  useGetPortfolioQuestionnaireStatus,
  useGetProfileConsents,
  useUpdateApplication,
} from './requests';
