import { useModalScreen, useSafeBoxInsets, useSingleRun } from '@tolvar/common-kit';
import { deleteAccountApplicationById } from '../api';
import { useOaaApplicationContext } from '../application/context';
import { ApplicationStateTypes } from '../model';
import { ConfirmationModal } from './ConfirmationModal';

const baseLocale = 'investingOaa:modals.discardApplication';

export const DISCARD_APPLICATION_ID = {
  MODAL: 'discard-application-modal-modal',
  DESCRIPTION: 'discard-application-modal-description',
  OK_BUTTON: 'discard-application-modal-ok-button',
  CANCEL_BUTTON: 'discard-application-modal-cancel-button',
} as const;

export function DiscardApplication() {
  const { onDiscard, closeModal, bottomInset } = useDiscardApplication();
  return (
    <ConfirmationModal
      baseLocale={baseLocale}
      ids={DISCARD_APPLICATION_ID}
      confirmTestId={DISCARD_APPLICATION_ID.OK_BUTTON}
      isDanger
      bottomInset={bottomInset}
      onConfirm={onDiscard}
      onClose={closeModal}
    />
  );
}

export function useDiscardApplication() {
  const { closeModal } = useModalScreen();
  const { bottom: bottomInset } = useSafeBoxInsets(24);
  const { applicationId, onApplicationStateChanged } = useOaaApplicationContext();

  const onDiscard = useSingleRun(async () => {
    if (!applicationId) return;
    // An application that the firm kept shows up again when the host reloads its accounts.
    await deleteAccountApplicationById(applicationId).catch(() => undefined);
    await onApplicationStateChanged?.({
      type: ApplicationStateTypes.Deleted,
      applicationUuid: applicationId,
    });
  });

  return { onDiscard, closeModal, bottomInset };
}
