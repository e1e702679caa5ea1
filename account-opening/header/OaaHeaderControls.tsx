import { ColourThemeDrawer } from '@tolvar/common-kit';
import { FlowHeader, type FlowHeaderProps } from '@tolvar/common-kit/forms';
import type { TextKey } from '@tolvar/common-kit/translation';
import { LOCALES, t } from '../locales/keys';
import { useOaaHeaderControls } from './useOaaHeaderControls';

const ITEM_ID = {
  SAVE_FOR_LATTER: 'header-save-for-later',
  DISCARD_APPLICATION: 'header-discard-application',
  COLOUR_THEME: 'header-colour-theme',
  FEEDBACK: 'header-feedback',
  LOGOUT: 'header-logout',
  HELP: 'header-help',
} as const;

const COLOUR_THEME_ID = {
  DRAWER: 'oaa-colour-theme-drawer',
  OPTION: 'oaa-colour-theme-theme-option',
} as const;

/** Back button, short title and the menu of the flow. */
export function OaaHeaderControls(props: FlowHeaderProps) {
  const { selectedTheme, colourThemeRef, canDiscard, ...actions } = useOaaHeaderControls();
  const { menu, common } = LOCALES;
  const scheme = t(menu.themeVariants[selectedTheme || 'light']);
  const item = (id: string, iconName: string, text: TextKey, onPress: () => void) => ({
    id,
    iconName,
    label: t(text, { scheme }),
    onPress,
  });
  const { SAVE_FOR_LATTER, DISCARD_APPLICATION, COLOUR_THEME, FEEDBACK, LOGOUT, HELP } = ITEM_ID;
  const save = item(SAVE_FOR_LATTER, 'bookmarkOutline', menu.saveForLater, actions.onSave);
  const discard = item(
    DISCARD_APPLICATION,
    'deleteOutline',
    menu.discardApplication,
    actions.onDiscard,
  );
  return (
    <>
      <FlowHeader
        {...props}
        spokenNames={{ goBack: t(common.goBack), openMenu: t(menu.open) }}
        onMenuOpen={actions.onMenuOpen}
        menuGroups={[
          canDiscard ? [save, discard] : [save],
          [item(HELP, 'helpOutline', menu.help, actions.onHelp)],
          [item(COLOUR_THEME, 'contrast', menu.colourTheme, actions.onColourTheme)],
          [item(FEEDBACK, 'feedbackOutline', menu.feedback, actions.onFeedback)],
          [item(LOGOUT, 'logoutAlt', common.logout, actions.onLogout)],
        ]}
      />
      <ColourThemeDrawer
        ref={colourThemeRef}
        texts={LOCALES.drawers.colourTheme}
        testIDs={COLOUR_THEME_ID}
      />
    </>
  );
}
