import { useConstCallback, useDialog } from '@tolvar/common-kit';
import type { RefObject } from 'react';
import { SIGN_IN_SCREEN } from '../../entry/testIds';
import type { ResetForm } from '../credentials';
import { SavedUsers } from './SavedUsers';

type Options = {
  resetFormRef: RefObject<ResetForm>;
  updateEditableState: (isEditable: boolean) => void;
};

export function useSavedUsersDialog({ resetFormRef, updateEditableState }: Options) {
  const { onOpenDialogContainer } = useDialog();
  const onOpenSavedUsersDialog = useConstCallback(() =>
    onOpenDialogContainer({
      testID: SIGN_IN_SCREEN.SAVED_USERS_DIALOG,
      backDropClose: true,
      body: <SavedUsers resetForm={resetFormRef.current} setIsEditable={updateEditableState} />,
    }),
  );
  return { onOpenSavedUsersDialog };
}
