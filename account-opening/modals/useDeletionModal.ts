import { useBackHandler, useModalScreen, useSafeBoxInsets } from '@tolvar/common-kit';
import { useAsyncCallback } from '@tolvar/common-kit/forms';
import { useOaaGenericErrorHandler } from '../feedback';

type DeletionModalOptions = {
  deleteApplication: () => Promise<void>;
  /** On the screen below, which asked for the deletion. */
  onDeleted?: () => void;
};

/** A modal that closes itself once the application is gone, and stays when that fails. */
export function useDeletionModal({ deleteApplication, onDeleted }: DeletionModalOptions) {
  const modal = useModalScreen();
  const { bottom: bottomInset } = useSafeBoxInsets(24);

  const { onCall, isProcess, apiError } = useAsyncCallback(async () => {
    await deleteApplication();
    modal.closeModal();
    onDeleted?.();
  });
  useOaaGenericErrorHandler({ showGenericError: apiError, onRetryButtonPress: onCall });

  // Closed meanwhile, it would take the screen below with it at the end.
  useBackHandler({ disabled: !isProcess });
  const closeModal = () => {
    if (!isProcess) modal.closeModal();
  };

  return { onConfirm: onCall, closeModal, bottomInset, isLoading: isProcess };
}
