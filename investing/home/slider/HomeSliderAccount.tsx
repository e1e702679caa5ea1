import { getTestId } from '@tolvar/common-kit';
import type { AccountOption } from '@tolvar/common-kit/accounts';
import { memo } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { useAccountStatus } from '../../account-page/useAccountStatus';
import { BalanceCurrenciesProvider } from '../../balances/screens/BalanceCurrenciesProvider';
import { MenuListItem } from '../../components/rows/rows';
import { LOCALES } from '../../locales/keys';
import { useIATranslation } from '../../locales/useIATranslation';
import { useModalScreen } from '../../model/navigation';
import { ProdRoute } from '../../model/routes';
import { CompleteAccountRefreshControl } from '../account/CompleteAccountRefreshControl';
import { CompleteAccountView } from '../account/CompleteAccountView';
import { ChartBalancesArea } from '../balance/ChartBalancesArea';
import { AccountOnItsWay } from './AccountOnItsWay';
import { useHomeSliderAccount } from './useHomeSliderAccount';

export const HOME_SLIDER_ACCOUNT_ID = {
  BASE: 'home-slider-account',
  SCROLL_VIEW: 'home-slider-account-scroll-view',
} as const;

type HomeSliderAccountProps = {
  account: AccountOption;
  index: number;
  animationValue: Readonly<SharedValue<number>>;
  topOffset?: number;
};

/** One page of the home: an account, or all of them together. */
export const HomeSliderAccount = memo(function HomeSliderAccount(props: HomeSliderAccountProps) {
  const { account } = props;
  const { isPendingAccountApplication, isPendingAccount, isHoldAccount } = useAccountStatus(props);
  const page = useHomeSliderAccount(props);
  const { t } = useIATranslation();
  const { openModal } = useModalScreen();
  const idOf = (baseId: string) => getTestId({ baseId, id: account.key });
  const parentId = idOf(HOME_SLIDER_ACCOUNT_ID.BASE);

  if (isPendingAccountApplication || isPendingAccount || isHoldAccount) {
    return <AccountOnItsWay parentId={parentId} />;
  }
  return (
    <CompleteAccountView
      testID={idOf(HOME_SLIDER_ACCOUNT_ID.SCROLL_VIEW)}
      account={account}
      focused={page.focused}
      showTabs={page.showPinnedTabsArea}
      freezeTabs={!page.isAccountSelected}
      initialLayoutHeight={page.layoutHeight}
      refreshControl={page.canRefresh ? <CompleteAccountRefreshControl /> : undefined}
    >
      <BalanceCurrenciesProvider account={account}>
        <ChartBalancesArea
          account={account}
          parentId={parentId}
          isAccountSelected={page.isAccountSelected}
        />
        {/* In place of the round buttons; then the insight cards and a managed portfolio's summary. */}
        <MenuListItem
          parentId="home-history"
          name={t(LOCALES.screens.history.title)}
          onPress={() => openModal(ProdRoute.History)}
          showDivider
        />
      </BalanceCurrenciesProvider>
    </CompleteAccountView>
  );
});
