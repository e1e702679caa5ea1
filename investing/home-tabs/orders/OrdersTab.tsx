import { Box, IconButton, SpinnerBox } from '@tolvar/common-kit';
import { type AccountOption, isFrozenAccountPlatformStatus } from '@tolvar/common-kit/accounts';
import { List } from '@tolvar/common-kit/lists';
import { OrderStatusGroup } from '../../api/orders';
import { LOCALES, t } from '../../locales/keys';
import { EmptyListComponent } from '../list/EmptyListComponent';
import { ErrorContainer } from '../list/ErrorContainer';
import { tabListStyles } from '../list/styles';
import { TabChipGroup } from '../list/TabChipGroup';
import { TabListFooter } from '../list/TabListFooter';
import { OrderCardPure } from './OrderCard';
import { OrdersDisclosure } from './OrdersDisclosure';
import { ORDERS_TAB_ID, useOrdersTab } from './useOrdersTab';

const { error: errorText, filter, empty } = LOCALES.screens.home.pinnedTabsArea.orders;

const CARD_HEIGHT = { allAccounts: 154, account: 120 };

const TEXTS = {
  [OrderStatusGroup.All]: 'all',
  [OrderStatusGroup.Open]: 'open',
  [OrderStatusGroup.Executed]: 'executed',
} as const;

export function OrdersTab({ account }: { account: AccountOption }) {
  const { accountUuid, orders, hasOrders, isLoading, isAddFunds, selectedFilter, ...tab } =
    useOrdersTab({ account });
  const ofAccount = accountUuid ? `-${accountUuid}` : '';
  const emptyTexts = account.isAllAccounts ? empty.allAccounts : empty.individualAccounts;
  const disclosure = (
    <Box ml={16}>
      <OrdersDisclosure />
    </Box>
  );

  return (
    <Box style={tabListStyles.container}>
      <ErrorContainer
        text={t(errorText)}
        error={tab.error}
        FooterComponent={<TabListFooter>{disclosure}</TabListFooter>}
      >
        <Box style={tabListStyles.contentContainer}>
          <Box py={4}>
            <TabChipGroup
              options={Object.values(OrderStatusGroup).map((value) => ({
                value,
                title: t(filter[TEXTS[value]]),
              }))}
              value={selectedFilter}
              onPress={tab.onSelectFilter}
              parentId={`${ORDERS_TAB_ID.ORDER_CARD}${ofAccount}`}
              suffixComponentStyle={{ marginRight: 8 }}
              SuffixComponent={
                <IconButton
                  iconName="filterList"
                  onPress={() => void tab.onSortPress()}
                  testID={ORDERS_TAB_ID.FILTER_BUTTON}
                />
              }
            />
          </Box>
          {hasOrders && (
            <List
              key={tab.listKey}
              rows={orders}
              rowHeight={account.isAllAccounts ? CARD_HEIGHT.allAccounts : CARD_HEIGHT.account}
              renderRow={(order, index) => (
                <OrderCardPure
                  key={order.orderUuid}
                  order={order}
                  category="home"
                  hideAccountName={!account.isAllAccounts}
                  nested
                  mb={12}
                  parentId={`${ORDERS_TAB_ID.ORDER_CARD}-${index}${ofAccount}`}
                />
              )}
            />
          )}
          {!hasOrders && isLoading && <SpinnerBox size="medium" alignItems="center" my={40} />}
          {!hasOrders && !isLoading && (
            <EmptyListComponent
              text={t(emptyTexts[isAddFunds ? 'addFunds' : TEXTS[selectedFilter]])}
              isAddFunds={isAddFunds}
              canTrade={!isFrozenAccountPlatformStatus(account)}
              tradeAccountUuid={accountUuid}
              onTrackAddFunds={tab.onTrackAddFunds}
              parentId={`${ORDERS_TAB_ID.EMPTY_LIST}${ofAccount}`}
              priorPath="Add Funds Button - Empty Order"
              px={24}
              py={40}
            />
          )}
          <Box style={tabListStyles.footerContainer}>
            <TabListFooter isLoading={isLoading && hasOrders && !tab.isReachedEnd}>
              {disclosure}
            </TabListFooter>
          </Box>
        </Box>
      </ErrorContainer>
    </Box>
  );
}
