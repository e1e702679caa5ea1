import { useDialog } from '@tolvar/common-kit';
import { useSelector } from 'react-redux';
import { removeAccount } from '../../store/authPersistSlice';
import { setCurrentUser, setForceUseCredentials } from '../../store/authSlice';
import { selectAccounts } from '../../store/selectors';
import { useAuthDispatch } from '../../store/useAuthDispatch';
import type { ResetForm } from '../credentials';

export type SavedUsersProps = {
  resetForm: ResetForm;
  setIsEditable: (isEditable: boolean) => void;
};

export function useSavedUsers({ resetForm, setIsEditable }: SavedUsersProps) {
  const { closeDialog } = useDialog();
  const dispatch = useAuthDispatch();
  const accounts = useSelector(selectAccounts);

  const onSelectUser = (userId: string) => {
    closeDialog();
    resetForm({ username: userId, password: '' });
    if (userId) dispatch(setCurrentUser(userId));
    setIsEditable(false);
  };

  const onLoginWithAnotherUser = () => {
    closeDialog();
    resetForm({ username: '', password: '' });
    dispatch(setCurrentUser(''));
    dispatch(setForceUseCredentials(true));
    setIsEditable(true);
  };

  const onRemoveUser = (userId: string) => {
    const [next = ''] = accounts.filter((account) => account !== userId);
    if (!next) {
      closeDialog();
      setIsEditable(true);
    }
    resetForm({ username: next, password: '' });
    // Biometrics sign in the current user, who has to be the one that the field shows.
    dispatch(setCurrentUser(next));
    dispatch(removeAccount(userId));
  };

  return { accounts, onSelectUser, onRemoveUser, onLoginWithAnotherUser };
}
