import type { AccountApplication } from '../api';
import { useCreatePortfolioQuestionnaire, useUpdateApplication } from '../hooks';
import { OaaQuestionnaireStatus } from '../model';
import type { Flow } from './useFlow';

/** Gives a managed application a new questionnaire to fill in. */
export function useQuestionnaireRenewal({ whileOpen }: Flow) {
  const { createPortfolioQuestionnaire } = useCreatePortfolioQuestionnaire();
  const { updateAccountApplication } = useUpdateApplication();
  return async (applicationId: string, application: AccountApplication) => {
    const { questionnaireUuid: questionnaireId } = await whileOpen(
      createPortfolioQuestionnaire({ accountUuid: applicationId }),
    );
    const applicationData = await whileOpen(
      updateAccountApplication(applicationId, { ...application, questionnaireId }),
    );
    return {
      applicationData,
      questionnaireId,
      portfolioQuestionnaireStatus: OaaQuestionnaireStatus.InProgress,
    };
  };
}
