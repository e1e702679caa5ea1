import { investingOaaRoutes, oaaApiClient, oaaApiClientWeb } from '@tolvar/account-opening';
import {
  type AnalyticsManager,
  apiClient,
  apiClientWeb,
  type DeepLinking,
  type EnterpriseAccountsManager,
  type ListenersManager,
  type PromotionalBannersManager,
  type QualtricsManager,
  type RemoteConfigManager,
  type RoutesManager,
  type ThemeManager,
  type TranslationsManager,
} from '@tolvar/app';
import { onFirstUse } from '@tolvar/common-kit';
import { moveMoneyApiClient } from '@tolvar/move-money';
import { useEngineOpenNewAccount } from './accounts/open/useOpenNewAccount';
import { en } from './locales/en';
import { getMenuItems } from './menu/menuItems';
import { LINE_OF_BUSINESS } from './model/constants';
import { INVESTING_LINKS } from './model/links';
import { ProdRoute } from './model/routes';
import { investingParserFunction } from './registration/deepLinks';
import { listeners } from './registration/listeners';
import { registerReducers } from './registration/registerReducers';
import { analyticsScreensBlackList } from './registration/screenLists';

const Router = onFirstUse(async () => (await import('./navigation/Router')).Router);
const InvestingMenuStack = onFirstUse(
  async () => (await import('./menu/InvestingMenuStack')).InvestingMenuStack,
);
const SettingsScreen = onFirstUse(
  async () => (await import('./settings/SettingsScreen')).SettingsScreen,
);
const AccountNicknameSettingsStack = onFirstUse(
  async () => (await import('./settings/AccountNicknameScreen')).AccountNicknameSettingsStack,
);
const OpenAccountStack = onFirstUse(
  async () => (await import('./accounts/open/OpenAccountStack')).OpenAccountStack,
);

type Managers = {
  routesManager: typeof RoutesManager;
  translationsManager: typeof TranslationsManager;
  remoteConfigManager: typeof RemoteConfigManager;
  listenersManager: typeof ListenersManager;
  analyticsManager: typeof AnalyticsManager;
  qualtricsManager: typeof QualtricsManager;
  deepLinking: typeof DeepLinking;
  themeManager: typeof ThemeManager;
  enterpriseAccountsManager: typeof EnterpriseAccountsManager;
  promotionalBannersManager: typeof PromotionalBannersManager;
};

/** Hands the shell everything that investing brings. */
export function entry({
  routesManager,
  translationsManager,
  listenersManager,
  analyticsManager,
  qualtricsManager,
  deepLinking,
  enterpriseAccountsManager,
}: Managers) {
  oaaApiClient.setInstance(apiClient);
  oaaApiClientWeb.setInstance(apiClientWeb);
  moveMoneyApiClient.setInstance(apiClient);
  enterpriseAccountsManager.addIdentifier(LINE_OF_BUSINESS, 'investingAccounts');
  qualtricsManager.addScreensBlackList(investingOaaRoutes);
  deepLinking.registerParser(LINE_OF_BUSINESS, investingParserFunction);
  listenersManager.add(listeners);
  translationsManager.addBaseTranslations({ common: en.common });
  translationsManager.add(LINE_OF_BUSINESS, {
    en: { ...en, bottomTabLabel: en.engine.bottomTabLabel },
  });
  routesManager.addBottomTab(LINE_OF_BUSINESS, {
    labelTranslationKey: 'bottomTabLabel',
    component: Router,
    initialRoute: ProdRoute.Home,
    iconName: 'invest',
  });
  routesManager.addMenuItem(LINE_OF_BUSINESS, {
    titleTranslationKey: 'drawer.menuItems.title',
    component: InvestingMenuStack,
    items: getMenuItems(),
  });
  routesManager.addSetting(LINE_OF_BUSINESS, {
    tabLabelTranslationKey: 'screens.settingsTab.label',
    tabContent: SettingsScreen,
    component: AccountNicknameSettingsStack,
  });
  routesManager.addSupport(LINE_OF_BUSINESS, {
    resources: {
      items: [
        {
          titleTranslationKey: 'screens.resources.helpTitle',
          subtitleTranslationKey: 'screens.resources.helpSubTitle',
          resourceUrl: INVESTING_LINKS.help,
        },
      ],
    },
    contacts: {
      titleTranslationKey: 'screens.contactUs.title',
      items: [
        {
          labelTranslationKey: 'screens.contactUs.contactWithUs',
          type: 'chat',
          supportUrl: INVESTING_LINKS.supportUrl,
        },
        {
          labelTranslationKey: 'screens.contactUs.phone',
          type: 'phone',
          supportPhoneNumber: INVESTING_LINKS.supportPhoneNumber,
        },
      ],
    },
  });
  routesManager.addOpenAccount(LINE_OF_BUSINESS, {
    component: OpenAccountStack,
    useOpenNewAccountHook: () => useEngineOpenNewAccount,
  });
  routesManager.addlegal(LINE_OF_BUSINESS, [
    { labelTranslationKey: 'screens.disclosure', url: INVESTING_LINKS.disclosureUrl },
  ]);
  analyticsManager.addScreensBlackList(LINE_OF_BUSINESS, analyticsScreensBlackList);
  registerReducers();
}
