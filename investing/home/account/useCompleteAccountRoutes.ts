import { type AccountOption, accountProductType } from '@tolvar/common-kit/accounts';
import { useMemo } from 'react';
import type { PinnedTabsAreaKey, TabRoute } from '../../account-page/tabs';
import { LOCALES, t } from '../../locales/keys';
import { ACCOUNT_TABS } from '../tabs/tabs';

const MANAGED: PinnedTabsAreaKey[] = ['holdings', 'watchlists', 'events', 'news'];
const SELF_DIRECTED: PinnedTabsAreaKey[] = ['positions', 'orders', 'watchlists', 'events', 'news'];

export function useCompleteAccountRoutes({
  productType,
}: Pick<AccountOption, 'productType'>): TabRoute[] {
  return useMemo(() => {
    const keys = productType === accountProductType.SORV ? MANAGED : SELF_DIRECTED;
    return keys
      .filter((key) => ACCOUNT_TABS[key])
      .map((key) => ({ key, title: t(LOCALES.screens.home.pinnedTabsArea.tabs[key]) }));
  }, [productType]);
}
