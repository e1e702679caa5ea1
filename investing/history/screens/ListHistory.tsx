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
import { restOutOfSight } from '@tolvar/platform/scrolling';
import { memo, useMemo } from 'react';
import { shallowEqual } from 'react-redux';
import { LoadMoreButton } from '../../components/kit/LoadMoreButton';
import { DividerBox } from '../../components/rows/rows';
import { LOCALES } from '../../locales/keys';
import { useIATranslation } from '../../locales/useIATranslation';
import { refreshGroup } from '../../model/refreshGroup';
import { groupTransactionsByMonth } from '../data/groupTransactionsByMonth';
import type { Period } from '../data/periods';
import type { TransactionDTO } from '../data/replies';
import { useHistoryData } from '../data/useHistoryData';
import { HistoryStates } from './HistoryStates';
import { TransactionItem } from './TransactionItem';

const baseId = 'list-history';
const PAGE = 40;
/** About; a row with an exchange is higher. */
const ROW_HEIGHT = 85;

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
  const { bottom } = useSafeBoxInsets();
  const history = useHistoryData({ accountUuid, period, limit: PAGE });
  const sections = useMemo(
    () => groupTransactionsByMonth(history.transactions),
    [history.transactions],
  );
  useRefreshListener(getTestId({ parentId, baseId }), history.resetState, refreshGroup.History);

  let firstRow = 0;
  return (
    <HistoryStates
      hasRows={history.transactions.length > 0}
      isLoading={history.isLoading}
      error={history.error}
      parentId={getTestId({ parentId, baseId })}
    >
      <Box pt={16} pb={bottom + 16} {...getTestIdProps({ parentId, baseId, id: 'section-list' })}>
        {sections.map(({ date, data }, index) => {
          const month = (
            <Month
              key={date ?? index}
              date={date}
              transactions={data}
              firstRow={firstRow}
              onSelectTransaction={onSelectTransaction}
              parentId={parentId}
            />
          );
          firstRow += data.length;
          return month;
        })}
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

type MonthProps = Pick<ListHistoryProps, 'onSelectTransaction' | 'parentId'> & {
  date?: string;
  transactions: TransactionDTO[];
  /** The place of the first one in the whole list. */
  firstRow: number;
};

/** A long history grows at its end: the months before it stay as they are. */
const Month = memo(
  function Month({ date, transactions, firstRow, onSelectTransaction, parentId }: MonthProps) {
    const { grey } = useAppTheme().colors;
    return (
      <Box style={restOutOfSight(transactions.length * ROW_HEIGHT)}>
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
        {transactions.map((transaction, index) => (
          <ListHistoryItemPure
            key={transaction.transactionUuid}
            item={transaction}
            testID={getTestId({ parentId, baseId, index: firstRow + index })}
            onItemPress={onSelectTransaction}
          />
        ))}
      </Box>
    );
  },
  ({ transactions: before, ...old }, { transactions: now, ...props }) =>
    shallowEqual(before, now) && shallowEqual(old, props),
);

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
