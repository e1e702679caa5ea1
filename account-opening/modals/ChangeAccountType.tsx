import { type RouteProp, useRoute } from '@react-navigation/native';
import { useOaaApplicationContext } from '../application/context';
import { LOCALES } from '../locales/keys';
import { ConfirmationModal } from './ConfirmationModal';
import { useDeletionModal } from './useDeletionModal';

const texts = LOCALES.modals.changeAccountType;

export const CHANGE_ACCOUNT_TYPE_ID = {
  MODAL: 'change-account-type-modal-modal',
  CTA_BUTTON: 'change-account-type-modal-cta-button',
  CANCEL_BUTTON: 'change-account-type-modal-cancel-button',
  DESCRIPTION: 'change-account-type-modal-description',
} as const;

type Params = {
  /** Goes on with the type that was chosen. */
  ChangeAccountType?: { onApplicationTypeChanged: () => void };
};

export function ChangeAccountType() {
  const { onChangeAccountType, closeModal, bottomInset, isLoading } = useChangeAccountType();
  return (
    <ConfirmationModal
      texts={texts}
      ids={CHANGE_ACCOUNT_TYPE_ID}
      confirmTestId={CHANGE_ACCOUNT_TYPE_ID.CTA_BUTTON}
      isDanger
      isLoading={isLoading}
      bottomInset={bottomInset}
      onConfirm={onChangeAccountType}
      onClose={closeModal}
    />
  );
}

export function useChangeAccountType() {
  const { params } = useRoute<RouteProp<Params>>();
  const { deleteAccountApplication } = useOaaApplicationContext();
  const { onConfirm, ...modal } = useDeletionModal({
    deleteApplication: () => deleteAccountApplication(),
    onDeleted: params?.onApplicationTypeChanged,
  });
  return { ...modal, onChangeAccountType: onConfirm };
}
