import { useCallback, useEffect, useMemo, useRef } from 'react';
import type { Period } from './periods';
import { getListDates } from './requestDates';
import { getAccountTransactions, getAllTransactions, type TransactionDTO } from './transactions';
import { useLoadMore } from './useLoadMore';

type HistoryOf = {
  /** Null for all accounts. */
  accountUuid: string | null;
  period: Period;
  limit?: number;
  transactionType?: string;
};

/** The transactions of an account, or of all of them, page by page. */
export function useHistoryData({ accountUuid, period, limit = 20, transactionType }: HistoryOf) {
  const [state, loadPage, reset] = useLoadMore<TransactionDTO>(fetchTransactions);
  const params = useMemo(
    () => ({
      ...getListDates(period),
      limit,
      transactionTypes: transactionType,
      accountUuid: accountUuid ?? undefined,
    }),
    [period, limit, transactionType, accountUuid],
  );

  // Rows of another account or period may wait for the new ones, but never stand in for them.
  const shown = useRef<object>(undefined);
  const resetState = useCallback(async () => {
    if (await reset(params, shown.current !== params)) shown.current = params;
  }, [reset, params]);
  useEffect(() => void resetState(), [resetState]);

  return {
    transactions: state.data,
    metadata: state.metadata,
    error: state.error,
    isLoading: state.isLoading && !state.data.length,
    loadMore() {
      if (!state.isLoading) loadPage(params);
    },
    resetState,
  };
}

const fetchTransactions = ({ accountUuid, ...params }: { accountUuid?: unknown }) =>
  typeof accountUuid === 'string'
    ? getAccountTransactions({ accountUuid, ...params })
    : getAllTransactions(params);
