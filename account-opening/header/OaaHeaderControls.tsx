import {
  Box,
  ColourThemeDrawer,
  getStaticTestIdProps,
  IconButton,
  TypographyBox,
} from '@tolvar/common-kit';
import { Divider, DropMenu, Icon, POP_UP } from '@tolvar/design-system';
import { Fragment } from 'react';
import { Pressable, type ViewStyle } from 'react-native';
import { LOCALES } from '../locales/keys';
import type { OaaHeaderProps } from './OaaHeader';
import { useOaaHeaderControls } from './useOaaHeaderControls';

export const OAA_HEADER_ID = {
  HEADER_TEXT: 'header-header-text',
  BACK_BUTTON: 'header-back-button',
  RIGHT_ACTION_BUTTON: 'header-right-action-button',
  PROGRESS_CONTAINER: 'header-progress-container',
  PROGRESS_CONTAINER_PROGRESS: 'header-progress-container-progress',
  MORE_BUTTON: 'header-more-button',
  MORE_BUTTON_TRIGGER: 'header-more-button-trigger',
  MENU_BUTTON: 'header-menu-button',
  SAVE_FOR_LATTER_ITEM: 'header-save-for-later',
  DISCARD_APPLICATION_ITEM: 'header-discard-application',
  COLOUR_THEME_ITEM: 'header-colour-theme',
  FEEDBACK_ITEM: 'header-feedback',
  LOGOUT_ITEM: 'header-logout',
  HELP_ITEM: 'header-help',
  SAVE_FOR_LATTER_DIALOG: 'header-save-for-later-dialog',
  DISCARD_APPLICATION_DIALOG: 'header-discard-application-dialog',
  SECTION: 'header-section',
} as const;

const COLOUR_THEME_ID = {
  DRAWER: 'oaa-colour-theme-drawer',
  OPTION: 'oaa-colour-theme-theme-option',
};

/** Lets the menu grow with its items. */
const dropMenuScrollProps = { style: { maxHeight: 'auto' } } as const;

const BUTTON_SIZE = 44;

type OaaHeaderControlsProps = Omit<OaaHeaderProps, 'showProgress'>;

/** Back button, short title and the menu of the flow. */
export function OaaHeaderControls({
  hasBackButton,
  hasMenuButton,
  parentTestId = '',
  header,
  headerVisible,
  headerLeftControl,
  onGoBack,
}: OaaHeaderControlsProps) {
  const controls = useOaaHeaderControls();
  const { colors, t } = controls;

  const placeholder = <Box width={BUTTON_SIZE} />;
  const backButton = hasBackButton ? (
    <IconButton
      iconName="arrowBack"
      aria-label={t(LOCALES.common.goBack)}
      onPress={onGoBack}
      testID={`${parentTestId}${OAA_HEADER_ID.BACK_BUTTON}`}
    />
  ) : (
    placeholder
  );

  return (
    <>
      <Box style={rowStyle} bg={colors.background}>
        {headerLeftControl && !hasBackButton ? <Box px={12}>{headerLeftControl}</Box> : backButton}
        <TypographyBox
          variant="Cta1"
          flex={1}
          textAlign="center"
          numberOfLines={1}
          opacity={headerVisible ? 1 : 0}
          aria-hidden={!headerVisible}
          testID={OAA_HEADER_ID.HEADER_TEXT}
        >
          {header}
        </TypographyBox>
        {hasMenuButton ? <Menu {...controls} /> : placeholder}
      </Box>
      <ColourThemeDrawer
        ref={controls.colourThemeRef}
        texts="investingOaa:drawers.colourTheme"
        testIDs={COLOUR_THEME_ID}
      />
    </>
  );
}

const rowStyle: ViewStyle = {
  height: 56,
  paddingHorizontal: 14,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
};

type Controls = ReturnType<typeof useOaaHeaderControls>;

const Menu = (controls: Controls) => (
  <>
    <Pressable
      accessibilityRole="button"
      aria-label={controls.t(LOCALES.menu.open)}
      onPress={controls.onMenuOpen}
      style={triggerStyle}
      {...getStaticTestIdProps(OAA_HEADER_ID.MORE_BUTTON_TRIGGER)}
    >
      <Icon name="moreVertical" size={24} />
    </Pressable>
    <DropMenu
      ref={controls.modalRef}
      presentationMode={POP_UP}
      menuStyle={{ width: 280 }}
      menuScrollProps={dropMenuScrollProps}
      menuContent={<MenuContent {...controls} />}
      testID={OAA_HEADER_ID.MORE_BUTTON}
      // The dots open it; this only marks its place.
      isDisabled
      accessible={false}
      tabIndex={-1}
    >
      <Box />
    </DropMenu>
  </>
);

const triggerStyle: ViewStyle = {
  width: BUTTON_SIZE,
  height: BUTTON_SIZE,
  paddingRight: 12,
  alignItems: 'flex-end',
  justifyContent: 'center',
};

function MenuContent({
  t,
  selectedTheme,
  isRetakeQuestionnaire,
  hasInProgressAccountApplication,
  ...actions
}: Controls) {
  const scheme = t(`investingOaa:menu.themeVariants.${selectedTheme || 'light'}`);
  const item = (id: string, iconName: string, textKey: string, onPress: () => void) => ({
    id,
    iconName,
    label: t(`investingOaa:${textKey}`, { scheme }),
    onPress,
  });
  const Id = OAA_HEADER_ID;
  const save = item(
    Id.SAVE_FOR_LATTER_ITEM,
    'bookmarkOutline',
    'menu.saveForLater',
    actions.onSaveForLater,
  );
  const discard = item(
    Id.DISCARD_APPLICATION_ITEM,
    'deleteOutline',
    'menu.discardApplication',
    actions.onDiscard,
  );
  const canDiscard = !isRetakeQuestionnaire && hasInProgressAccountApplication;
  const groups: MenuItemProps[][] = [
    canDiscard ? [save, discard] : [save],
    [item(Id.HELP_ITEM, 'helpOutline', 'menu.help', actions.onHelp)],
    [item(Id.COLOUR_THEME_ITEM, 'contrast', 'menu.colourTheme', actions.onColourTheme)],
    [item(Id.FEEDBACK_ITEM, 'feedbackOutline', 'menu.feedback', actions.onFeedback)],
    [item(Id.LOGOUT_ITEM, 'logoutAlt', 'common.logout', actions.onLogout)],
  ];
  return (
    <>
      {groups.map((items, index) => (
        <Fragment key={items[0]?.id}>
          {index > 0 && (
            <Box my={8}>
              <Divider variant="NormalLine" />
            </Box>
          )}
          {items.map((item) => (
            <MenuItem {...item} key={item.id} />
          ))}
        </Fragment>
      ))}
    </>
  );
}

type MenuItemProps = { label: string; iconName: string; onPress: () => void; id: string };

const MenuItem = ({ label, iconName, onPress, id }: MenuItemProps) => (
  <Pressable
    accessibilityRole="menuitem"
    onPress={onPress}
    style={itemStyle}
    testID={`${id}-button`}
  >
    <Icon name={iconName} size={24} testID={`${id}-icon`} />
    <TypographyBox variant="BodyS" ml={12} flex={1} testID={`${id}-label`}>
      {label}
    </TypographyBox>
  </Pressable>
);

const itemStyle: ViewStyle = {
  height: 48,
  paddingHorizontal: 16,
  flexDirection: 'row',
  alignItems: 'center',
};
