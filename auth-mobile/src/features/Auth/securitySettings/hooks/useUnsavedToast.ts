import { useAppTheme, useToast } from '@tolvar/common-kit';
import { SETTINGS, t } from '../../locales/keys';

/** Tells the client that a change of theirs wasn't saved. */
export function useUnsavedToast() {
  const { red } = useAppTheme().colors;
  const { showToast } = useToast();
  return () =>
    showToast({
      iconName: 'errorOutline',
      message: t(SETTINGS.screens.notSaved),
      backgroundColor: red.lvl2,
      textAndIconColor: red.lvl7,
    });
}
