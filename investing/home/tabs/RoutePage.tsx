import { useAnalyticsV2 } from '@tolvar/app';
import { Box } from '@tolvar/common-kit';
import type { AccountOption } from '@tolvar/common-kit/accounts';
import type { ReactElement } from 'react';
import type { PinnedTabsAreaKey } from '../../account-page/tabs';
import { AveragePriceDisclosure } from '../../disclosure/AveragePriceDisclosure';
import { FractionalSharesDisclosure } from '../../fractional-shares/FractionalSharesDisclosure';
import { ACCOUNT_TABS } from './tabs';

function PositionsDisclosure() {
  const { onLogEvent } = useAnalyticsV2();
  const log = (field_name: string) => () =>
    onLogEvent('tolvarmobile_interaction', { action: 'click', category: 'home', field_name });
  return (
    <Box pl={16}>
      <AveragePriceDisclosure
        analyticHandlers={{
          onTrigger: log('positions_avg_price_disclosure'),
          onEducation: log('positions_avg_price_article'),
          onClose: log('positions_avg_price_close'),
          onOk: log('positions_avg_price_ok'),
        }}
      />
    </Box>
  );
}

const DISCLOSURES: Partial<Record<PinnedTabsAreaKey, ReactElement>> = {
  positions: <PositionsDisclosure />,
  holdings: (
    <Box pl={16}>
      <FractionalSharesDisclosure />
    </Box>
  ),
};

type RoutePageProps = { routeKey: PinnedTabsAreaKey; account: AccountOption; focused: boolean };

/** One tab of an account. */
export function RoutePage({ routeKey, account, focused }: RoutePageProps) {
  const Tab = ACCOUNT_TABS[routeKey];
  return (
    Tab && (
      <Tab
        account={account}
        accountProductType={account.productType ?? undefined}
        isTabFocused={focused}
        Disclosure={DISCLOSURES[routeKey]}
      />
    )
  );
}
