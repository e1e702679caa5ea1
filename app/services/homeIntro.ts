import { useMemo } from 'react';
import { isSwitchedOn } from '../registries/filters';
import type { Entry, HomeIntroConfigs } from '../registries/routesManager';
import { RoutesManager } from '../registries/routesManager';
import { getValue } from '../remote-config/useRemoteConfig';
import { EnterpriseAccountsChecker, EnterpriseAccountsState } from './enterpriseAccounts';
import { type FeaturesCollection, FeaturesState } from './features';

type Facts = {
  intro: readonly Entry<HomeIntroConfigs>[];
  features: FeaturesCollection;
  accounts: EnterpriseAccountsChecker;
  getValue: (key: string) => unknown;
};

/** Introductions are for clients of the firm who don't use that line of business yet. */
export class HomeIntroFactory {
  private readonly facts: Facts;

  constructor(facts: Facts) {
    this.facts = facts;
  }

  create() {
    const { intro, features, accounts, getValue } = this.facts;
    return intro.filter(
      ({ appModule, configs }) =>
        isSwitchedOn(configs, getValue, features) &&
        (!configs.enableVerifyEnterpriseAccount ||
          (!accounts.isEmpty() && !accounts.hasAccount(appModule))),
    );
  }
}

export function useHomeIntro() {
  return useMemo(() => {
    const homeIntro = new HomeIntroFactory({
      intro: RoutesManager.getIntro(),
      features: FeaturesState.features,
      accounts: new EnterpriseAccountsChecker(EnterpriseAccountsState.enterpriseAccounts),
      getValue,
    }).create();
    return { homeIntro, hasHomeIntroRoutes: homeIntro.length > 0 };
  }, []);
}
