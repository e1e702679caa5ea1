import {
  Box,
  getFullMonthName,
  getTestId,
  getTestIdProps,
  TypographyBox,
  useAppTheme,
  useRefreshListener,
  useSafeBoxInsets,
} from '@tolvar/common-kit';
import { memo, useMemo } from 'react';
import { LoadMoreButton } from '../../components/kit/LoadMoreButton';
import { DividerBox } from '../../components/rows/rows';
import { LOCALES } from '../../locales/keys';
import { useIATranslation } from '../../locales/useIATranslation';
import { refreshGroup } from '../../navigation/refreshGroup';
import { groupTransactionsByMonth } from '../data/groupTransactionsByMonth';
import type { Period } from '../data/periods';
import type { TransactionDTO } from '../data/transactions';
import { useHistoryData } from '../data/useHistoryData';
import { HistoryStates } from './HistoryStates';
import { TransactionItem } from './TransactionItem';

const baseId = 'list-history';
const PAGE = 40;

type ListHistoryProps = {
  accountUuid: string | null;
  period: Period;
  onSelectTransaction: (transaction: TransactionDTO) => void;
  parentId?: string;
};

/** All transactions of the period, month by month. */
export function ListHistory({
  accountUuid,
  period,
  onSelectTransaction,
  parentId,
}: ListHistoryProps) {
  const { t } = useIATranslation();
  const { grey } = useAppTheme().colors;
  const { bottom } = useSafeBoxInsets();
  const history = useHistoryData({ accountUuid, period, limit: PAGE });
  const sections = useMemo(
    () => groupTransactionsByMonth(history.transactions),
    [history.transactions],
  );
  useRefreshListener(getTestId({ parentId, baseId }), history.resetState, refreshGroup.History);

  let row = -1;
  return (
    <HistoryStates
      hasRows={history.transactions.length > 0}
      isLoading={history.isLoading}
      error={history.error}
      parentId={getTestId({ parentId, baseId })}
    >
      <Box pt={16} pb={bottom + 16} {...getTestIdProps({ parentId, baseId, id: 'section-list' })}>
        {sections.map(({ date, data }, index) => (
          <Box key={date ?? index}>
            {date && (
              <TypographyBox
                variant="Cta1"
                color={grey.lvl6}
                px={24}
                mt={16}
                {...getTestIdProps({ parentId, baseId, id: 'date' })}
              >
                {getFullMonthName(date)}
              </TypographyBox>
            )}
            {data.map((transaction) => {
              row += 1;
              return (
                <ListHistoryItemPure
                  key={transaction.transactionUuid}
                  item={transaction}
                  testID={getTestId({ parentId, baseId, index: row })}
                  onItemPress={onSelectTransaction}
                />
              );
            })}
          </Box>
        ))}
        <Box mt={16}>
          <LoadMoreButton
            isVisible={!!history.metadata?.nextLink}
            isLoading={history.isLoading}
            onPress={history.loadMore}
            title={t(LOCALES.common.loadMore)}
            testID={getTestId({ parentId, baseId, id: 'load-more' })}
          />
        </Box>
      </Box>
    </HistoryStates>
  );
}

type ListHistoryItemProps = {
  item: TransactionDTO;
  testID: string;
  onItemPress: (transaction: TransactionDTO) => void;
};

const ListHistoryItemPure = memo(function ListHistoryItem({
  item,
  testID,
  onItemPress,
}: ListHistoryItemProps) {
  return (
    <Box mt={8}>
      <TransactionItem
        transaction={item}
        transactionType={item.transactionType}
        onItemPress={onItemPress}
        testID={testID}
        contentContainerStyle={{ paddingHorizontal: 24 }}
      />
      <DividerBox mt={8} />
    </Box>
  );
});
