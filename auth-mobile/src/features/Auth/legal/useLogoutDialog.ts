import { useDialog } from '@tolvar/common-kit';
import { LOCALES, t } from '../locales/keys';

const TEXTS = LOCALES.common.logoutConfirmationDialog;

/** Asks before the client leaves. */
export function useLogoutDialog(onLogout: () => void) {
  const { openDialog, closeDialog } = useDialog();
  const onPrimaryButtonPress = () => {
    closeDialog();
    onLogout();
  };

  const handleLogout = () =>
    openDialog({
      title: t(TEXTS.title),
      parentId: '',
      buttons: [
        { label: t(TEXTS.cancelButton), variant: 'TextSecondary', onPress: closeDialog },
        {
          label: t(TEXTS.logoutButton),
          variant: 'TextPrimary',
          onPress: onPrimaryButtonPress,
        },
      ],
    });

  return { handleLogout, onPrimaryButtonPress };
}
