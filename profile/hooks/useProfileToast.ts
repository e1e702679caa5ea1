import { useAppTheme, useToast } from '@tolvar/common-kit';
import { SCREENS, t } from '../locales/keys';

/** Tells the client that a change was saved. */
export function useProfileToast() {
  const { showToast, hideToast } = useToast();
  const { green } = useAppTheme().colors;
  return {
    showUpdatedProfile: () =>
      showToast({
        iconName: 'checkCircleOutline',
        message: t(SCREENS.profileUpdated),
        backgroundColor: green.lvl2,
        textAndIconColor: green.lvl7,
      }),
    hideUpdatedProfile: hideToast,
  };
}
