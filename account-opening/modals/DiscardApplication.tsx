import { useSingleRun } from '@tolvar/common-kit';
import { useAsyncCallback } from '@tolvar/common-kit/forms';
import { deleteAccountApplicationById, isGone } from '../api';
import { useOaaApplicationContext } from '../application/context';
import { useOaaGenericErrorHandler } from '../feedback';
import { LOCALES } from '../locales/keys';
import { ApplicationStateTypes } from '../model';
import { ConfirmationModal } from './ConfirmationModal';
import { useOpenWhile } from './useDeletionModal';

const texts = LOCALES.modals.discardApplication;

export const DISCARD_APPLICATION_ID = {
  MODAL: 'discard-application-modal-modal',
  DESCRIPTION: 'discard-application-modal-description',
  OK_BUTTON: 'discard-application-modal-ok-button',
  CANCEL_BUTTON: 'discard-application-modal-cancel-button',
} as const;

export function DiscardApplication() {
  const { onDiscard, closeModal, bottomInset, isLoading } = useDiscardApplication();
  return (
    <ConfirmationModal
      texts={texts}
      ids={DISCARD_APPLICATION_ID}
      confirmTestId={DISCARD_APPLICATION_ID.OK_BUTTON}
      isDanger
      isLoading={isLoading}
      loadingLabel={texts.discarding}
      bottomInset={bottomInset}
      onConfirm={onDiscard}
      onClose={closeModal}
    />
  );
}

export function useDiscardApplication() {
  const { applicationId, onApplicationStateChanged } = useOaaApplicationContext();

  const { onCall, isProcess, apiError } = useAsyncCallback(async () => {
    if (!applicationId) return;
    await deleteAccountApplicationById(applicationId).catch((error) => {
      if (!isGone(error)) throw error;
    });
    await onApplicationStateChanged?.({
      type: ApplicationStateTypes.Deleted,
      applicationUuid: applicationId,
    });
  });
  const onDiscard = useSingleRun(async () => onCall());
  useOaaGenericErrorHandler({ showGenericError: apiError, onRetryButtonPress: onDiscard });

  return { onDiscard, ...useOpenWhile(isProcess) };
}
