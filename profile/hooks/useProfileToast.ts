import { useAppTheme, useToast } from '@tolvar/common-kit';
import { translate } from '@tolvar/common-kit/translation';
import { SCREENS } from '../locales/keys';

/** Tells the client that a change was saved. */
export function useProfileToast() {
  const { showToast, hideToast } = useToast();
  const { green } = useAppTheme().colors;
  return {
    showUpdatedProfile: () =>
      showToast({
        iconName: 'checkCircleOutline',
        message: translate(SCREENS.profileUpdated),
        backgroundColor: green.lvl2,
        textAndIconColor: green.lvl7,
      }),
    hideUpdatedProfile: hideToast,
  };
}
