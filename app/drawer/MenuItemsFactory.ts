import { type Filters, isSwitchedOn } from '../registries/filters';
import type { Entry, MenuItem, MenuItemsConfigs } from '../registries/routesManager';

/** Chooses the entries of the menu that this client may see. */
export class MenuItemsFactory {
  private readonly menuItems: readonly Entry<MenuItemsConfigs>[];
  private readonly featuresCollection: { hasFeatureAvailable: (flag: string) => boolean };
  private readonly enterpriseAccountsChecker: {
    isEmpty: () => boolean;
    hasAccount: (appModule: string) => boolean;
  };
  private readonly checkRemoteConfig: (key: string) => unknown;

  constructor(
    menuItems: MenuItemsFactory['menuItems'],
    featuresCollection: MenuItemsFactory['featuresCollection'],
    enterpriseAccountsChecker: MenuItemsFactory['enterpriseAccountsChecker'],
    checkRemoteConfig: MenuItemsFactory['checkRemoteConfig'],
  ) {
    this.menuItems = menuItems;
    this.featuresCollection = featuresCollection;
    this.enterpriseAccountsChecker = enterpriseAccountsChecker;
    this.checkRemoteConfig = checkRemoteConfig;
  }

  create() {
    return this.menuItems
      .filter(({ configs }) => this.isOn(configs))
      .map(({ appModule, configs }) => ({
        appModule,
        configs: {
          ...configs,
          items: configs.items.filter(
            (item) => this.isOn(item) && this.suitsAccounts(appModule, item),
          ),
        },
      }))
      .filter(({ configs }) => configs.items.length > 0);
  }

  private isOn(filters: Filters) {
    return isSwitchedOn(filters, this.checkRemoteConfig, this.featuresCollection);
  }

  private suitsAccounts(appModule: string, item: MenuItem) {
    if (!item.enableVerifyEnterpriseAccount) return true;
    if (this.enterpriseAccountsChecker.isEmpty()) return false;
    const hasAccount = this.enterpriseAccountsChecker.hasAccount(appModule);
    return item.showWhenHasNoAccount ? !hasAccount : hasAccount;
  }
}
