import {
  Box,
  getStaticTestIdProps,
  TouchableBox,
  TypographyBox,
  useAppTheme,
  useInAppBrowser,
} from '@tolvar/common-kit';
import { Icon, Link } from '@tolvar/design-system';
import { LOCALES, t } from '../locales/keys';
import { INVESTING_LINKS } from '../model/links';

export const USE_ON = {
  MOBILE: 'use-on-mobile',
  DOWNLOAD_FOR_IOS: 'use-on-download-for-ios',
  DOWNLOAD_FOR_ANDROID: 'use-on-download-for-android',
  WEB: 'use-on-web',
  LOGIN_THROUGH_BROWSER: 'use-on-login-through-browser',
  DESKTOP: 'use-on-desktop',
  MORE_ABOUT_BRIMVEL: 'use-on-more-about-brimvel',
} as const;

const texts = LOCALES.modals.brimvelKorvaneAdded;
const { korvaneMobileIOSApp, korvaneMobileAndroidApp, brimvelHome } = INVESTING_LINKS;

const linksConfig = [
  {
    title: texts.mobile,
    testID: USE_ON.MOBILE,
    links: [
      { text: texts.downloadForIos, link: korvaneMobileIOSApp, testID: USE_ON.DOWNLOAD_FOR_IOS },
      {
        text: texts.downloadForAndroid,
        link: korvaneMobileAndroidApp,
        testID: USE_ON.DOWNLOAD_FOR_ANDROID,
      },
    ],
  },
  {
    title: texts.web,
    testID: USE_ON.WEB,
    links: [
      {
        text: texts.loginThroughBrowser,
        link: brimvelHome,
        testID: USE_ON.LOGIN_THROUGH_BROWSER,
      },
    ],
  },
  {
    title: texts.desktop,
    testID: USE_ON.DESKTOP,
    links: [{ text: texts.moreAboutBrimvel, link: brimvelHome, testID: USE_ON.MORE_ABOUT_BRIMVEL }],
  },
];

/** Where Korvane can be used, by kind of device. */
export function UseOn({ parentId }: { parentId: string }) {
  const { textSecondary } = useAppTheme().colors;
  const { promptInAppBrowser } = useInAppBrowser();
  return linksConfig.map(({ title, testID, links }) => (
    <Box key={testID} mt={24}>
      <TypographyBox variant="Overline" color={textSecondary} testID={`${parentId}-${testID}`}>
        {t(title)}
      </TypographyBox>
      {links.map(({ text, link, testID: linkId }) => (
        <TouchableBox
          key={linkId}
          onPress={() => void promptInAppBrowser(link)}
          flexDirection="row"
          alignItems="center"
          justifyContent="space-between"
          py={12}
          accessibilityRole="link"
          {...getStaticTestIdProps(`${parentId}-${linkId}`)}
        >
          <Box style={{ pointerEvents: 'none' }}>
            <Link>{t(text)}</Link>
          </Box>
          <Icon name="launch" size={24} />
        </TouchableBox>
      ))}
    </Box>
  ));
}
