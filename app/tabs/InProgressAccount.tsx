import { useLogoutDialog } from '@tolvar/auth-mobile';
import {
  Box,
  callPhoneNumber,
  IconButton,
  TouchableBox,
  TypographyBox,
  useDialog,
  useInAppBrowser,
  useMount,
  useSafeBoxInsets,
} from '@tolvar/common-kit';
import { Illustration } from '@tolvar/common-kit/illustrations';
import { useTheme } from '@tolvar/common-kit/shell-context';
import { Button, Icon, Link } from '@tolvar/design-system';
import { isOn } from '@tolvar/platform/build-settings';
import { useAnalyticsV2 } from '../analytics/useAnalytics';
import { links } from '../model/links';
import { GACustomScreenNames } from '../model/routes';
import { DrawerMenu } from '../navigation/DrawerMenu';
import { useLogout } from '../services/useLogout';
import { LOCALES, t } from '../translations/keys';

const texts = LOCALES.menu;

const baseId = 'no-accounts';

export const IN_PROGRESS_ACCOUNT_ID = {
  TITLE: `${baseId}-title`,
  DESCRIPTION: `${baseId}-description`,
  DIALOG: `${baseId}-dialog`,
} as const;

function useInProgressAccount() {
  const { openDialog, closeDialog } = useDialog();
  const { promptInAppBrowser } = useInAppBrowser();
  const { logout } = useLogout();
  const { onLogScreenView } = useAnalyticsV2();
  const { bottom: bottomInset } = useSafeBoxInsets();
  useMount(() =>
    onLogScreenView(GACustomScreenNames.HomePendingInProgress, { category: 'pending_accounts' }),
  );
  const onOpenLink = () =>
    openDialog({
      title: t(texts.prompt.openBrowser),
      body: t(texts.prompt.webBrowserLeave),
      parentId: IN_PROGRESS_ACCOUNT_ID.DIALOG,
      buttons: [
        { label: t(texts.cancel), onPress: closeDialog },
        {
          label: t(texts.prompt.button),
          onPress: () => {
            void promptInAppBrowser(links.brimvelHome, true, false);
            closeDialog();
          },
        },
      ],
    });
  return {
    onOpenLink,
    bottomInset,
    onLogout: logout,
    onChat: () => void promptInAppBrowser(links.supportUrl),
  };
}

/** For clients whose first account isn't ready: nothing else can be shown yet. */
export function InProgressAccount() {
  const { onOpenLink, bottomInset, onLogout, onChat } = useInProgressAccount();
  const { background, green } = useTheme().colors;
  const { top } = useSafeBoxInsets();
  const { handleLogout } = useLogoutDialog(onLogout);
  return (
    <Box flex={1} bg={background} pt={top}>
      {isOn('ENGINE_DEV_MODE') && (
        <Box flexDirection="row" px={24} py={12}>
          <DrawerMenu />
        </Box>
      )}
      <Box flex={1} alignItems="center" justifyContent="center" px={24}>
        <Box
          width={88}
          height={88}
          borderRadius={44}
          bg={green.lvl1}
          alignItems="center"
          justifyContent="center"
        >
          <Illustration name="application" size={52} />
        </Box>
        <TypographyBox
          variant="DisplayXS"
          role="heading"
          textAlign="center"
          mt={24}
          mb={8}
          testID={IN_PROGRESS_ACCOUNT_ID.TITLE}
        >
          {t(texts.inProgressAccounts.title)}
        </TypographyBox>
        <TypographyBox textAlign="center" mb={24} testID={IN_PROGRESS_ACCOUNT_ID.DESCRIPTION}>
          {t(texts.inProgressAccounts.description)}
        </TypographyBox>
        <Button
          title={t(texts.inProgressAccounts.cta)}
          iconName="launch"
          iconPosition="right"
          widthSize="padding"
          onPress={onOpenLink}
          testID={`${baseId}-cta`}
        />
      </Box>
      <Box
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        px={24}
        py={16}
        mb={bottomInset}
      >
        <Box flexDirection="row" alignItems="center">
          <TouchableBox onPress={handleLogout} mr={8} accessibilityLabel={t(texts.logOut)}>
            <Icon name="logout" size={24} />
          </TouchableBox>
          <Link onPress={handleLogout} testID={`${baseId}-log-out`}>
            {t(texts.logOut)}
          </Link>
        </Box>
        <Box flexDirection="row">
          <IconButton iconName="communicateSolid" onPress={onChat} testID={`${baseId}-chat`} />
          <IconButton
            iconName="call"
            onPress={() => callPhoneNumber(links.supportPhoneNumber)}
            testID={`${baseId}-call`}
          />
        </Box>
      </Box>
    </Box>
  );
}
