import type { AccountOption } from '@tolvar/common-kit/accounts';
import { BubbleTitle } from '../../components/bubbles/BubbleTitle';
import { LOCALES, t } from '../../locales/keys';
import { PINNED_TAB_BAR_AREA_ID } from '../tabs/PinnedTabBarArea';

/** On the page of all accounts: the tabs are about those in which the client trades. */
export function PinnedHeaderArea({ account }: { account: AccountOption }) {
  if (!account.isAllAccounts) return null;
  return (
    <BubbleTitle
      title={t(LOCALES.screens.home.pinnedTabsArea.sectionTitle)}
      testID={PINNED_TAB_BAR_AREA_ID.SELF_DIRECTED_ACCOUNTS_TITLE}
    />
  );
}
