import { useModalScreen, useSafeBoxInsets, useSingleRun } from '@tolvar/common-kit';
import { useOaaApplicationContext } from '../application/context';
import { LOCALES } from '../locales/keys';
import { ApplicationStateTypes, PortfolioQuestionnaireStateTypes } from '../model';
import { useRetakePortfolioQuestionnaireContext } from '../retake';
import { ConfirmationModal } from './ConfirmationModal';

const texts = LOCALES.modals.saveAndFinishLater;

export const SAVE_AND_FINISH_LATER_MODAL_ID = {
  MODAL: 'save-and-finish-later-modal-modal',
  OK_BUTTON: 'save-and-finish-later-modal-ok-button',
  CANCEL_BUTTON: 'save-and-finish-later-modal-cancel-button',
} as const;

export function SaveAndFinishLater() {
  const { onSaveForLater, closeModal, bottomInset } = useSaveAndFinishLater();
  return (
    <ConfirmationModal
      texts={texts}
      ids={SAVE_AND_FINISH_LATER_MODAL_ID}
      confirmTestId={SAVE_AND_FINISH_LATER_MODAL_ID.OK_BUTTON}
      bottomInset={bottomInset}
      onConfirm={onSaveForLater}
      onClose={closeModal}
    />
  );
}

export function useSaveAndFinishLater() {
  const { closeModal } = useModalScreen();
  const { bottom: bottomInset } = useSafeBoxInsets(24);
  const { applicationId, generatedAccountUuid, onApplicationStateChanged } =
    useOaaApplicationContext();
  const { onPortfolioQuestionnaireStateChanged } = useRetakePortfolioQuestionnaireContext();

  // Every answer is saved as it is given, so there is nothing to send.
  const onSaveForLater = useSingleRun(async () => {
    await Promise.allSettled([
      onApplicationStateChanged?.({
        type: ApplicationStateTypes.Saved,
        accountUuid: generatedAccountUuid,
        applicationUuid: applicationId,
      }),
      onPortfolioQuestionnaireStateChanged?.({ type: PortfolioQuestionnaireStateTypes.Saved }),
    ]);
  });

  return { onSaveForLater, closeModal, bottomInset };
}
