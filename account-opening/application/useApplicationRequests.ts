import { crashlyticsReport, useConstCallback } from '@tolvar/common-kit';
import { useRef, useState } from 'react';
import {
  type ApplicationReply,
  getAccountApplicationById,
  isGone,
  postAccountApplicationSubmit,
} from '../api';
import { useCreateApplication, useDeleteApplication } from '../hooks';
import {
  type AccountProductType,
  ApplicationProductType,
  ApplicationSourceType,
  type ApplicationStateEvent,
  ApplicationStateTypes,
  type ApplicationType,
  accountProductType,
} from '../model';
import type { Flow } from './useFlow';
import { useQuestionnaireRenewal } from './useQuestionnaireRenewal';

type Options = {
  flow: Flow;
  fetchAccountApplication: (applicationId: string) => Promise<ApplicationReply>;
  /** Tells the host without waiting for it. */
  report: (event: ApplicationStateEvent) => void;
};

/** A call while an earlier one is under way gets that one's answer: nothing is opened twice. */
function useJoined<Parameters extends unknown[]>(
  task: (...parameters: Parameters) => Promise<void>,
) {
  const running = useRef<Promise<void>>(undefined);
  return useConstCallback((...parameters: Parameters) => {
    running.current ??= task(...parameters).finally(() => {
      running.current = undefined;
    });
    return running.current;
  });
}

/** Creates, deletes and submits the application in progress. */
export function useApplicationRequests({ flow, fetchAccountApplication, report }: Options) {
  const { whileOpen, change } = flow;
  const { doCreateAccountApplication } = useCreateApplication();
  const { deleteAccountApplication: deleteApplication } = useDeleteApplication();
  const renewQuestionnaire = useQuestionnaireRenewal(flow);
  const [isWorking, setIsWorking] = useState(false);
  const [hasCreationFailed, setHasCreationFailed] = useState(false);
  const submittedId = useRef<string>(undefined);

  async function whileCovered(task: () => Promise<void>) {
    setIsWorking(true);
    try {
      await task();
    } finally {
      setIsWorking(false);
    }
  }

  async function create(type: ApplicationType, productType?: AccountProductType) {
    const isSorv = productType === accountProductType.SORV;
    const applicationId = await whileOpen(
      doCreateAccountApplication({
        productType: isSorv ? ApplicationProductType.SORV : ApplicationProductType.SD,
        type,
        sourceType: ApplicationSourceType.TolvarMobile,
      }),
    );
    try {
      const applicationData = await whileOpen(fetchAccountApplication(applicationId));
      const { accountApplication } = applicationData;
      const questionnaireId = accountApplication.questionnaireId || undefined;
      const questionnaire =
        isSorv && !questionnaireId
          ? await renewQuestionnaire(applicationId, accountApplication)
          : { questionnaireId };
      change({ applicationId, applicationData, ...questionnaire });
    } catch (error) {
      // Nobody could go on with it, and a second try makes another.
      deleteApplication(applicationId).catch((failure) =>
        crashlyticsReport(failure, 'Delete unread application'),
      );
      throw error;
    }
    report({ type: ApplicationStateTypes.Created, applicationUuid: applicationId });
  }

  const createAccountApplication = useJoined((type: ApplicationType) =>
    whileCovered(async () => {
      try {
        await create(type, flow.getState().selectedProductType);
      } catch (error) {
        // Still chosen, the type would count as that of an application which doesn't exist.
        change({ selectedApplicationType: undefined });
        setHasCreationFailed(true);
        throw error;
      }
    }),
  );

  const deleteAccountApplication = useConstCallback((applicationUuid?: string) =>
    whileCovered(async () => {
      const { applicationId } = flow.getState();
      const id = applicationUuid ?? applicationId;
      if (!id) return;
      const isOwn = id === applicationId;
      try {
        await whileOpen(deleteApplication(id));
      } catch (error) {
        if (!isOwn || !isGone(error)) throw error;
      }
      if (!isOwn) return;
      change({
        applicationId: undefined,
        applicationData: undefined,
        selectedApplicationType: undefined,
        questionnaireId: undefined,
        portfolioQuestionnaireStatus: undefined,
      });
    }),
  );

  /** The screen that asks for it shows what is going on. */
  const submitAccountApplication = useJoined(async () => {
    const { applicationId, generatedAccountUuid } = flow.getState();
    if (!applicationId || generatedAccountUuid) return;
    // An attempt whose answer never came may have opened the account all the same.
    const earlier =
      submittedId.current === applicationId
        ? await whileOpen(getAccountApplicationById(applicationId))
        : undefined;
    submittedId.current = applicationId;
    const accountUuid =
      earlier?.accountId ||
      (await whileOpen(postAccountApplicationSubmit(applicationId))).generatedAccountUuid;
    change({ generatedAccountUuid: accountUuid });
    report({
      type: ApplicationStateTypes.Submitted,
      accountUuid,
      applicationUuid: applicationId,
    });
  });

  return {
    createAccountApplication,
    deleteAccountApplication,
    submitAccountApplication,
    isWorking,
    hasCreationFailed,
    onCreationErrorClosed: useConstCallback(() => setHasCreationFailed(false)),
  };
}
