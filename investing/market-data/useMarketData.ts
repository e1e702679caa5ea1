import { useCallback, useEffect, useMemo } from 'react';
import { useAppDispatch, useAppSelector } from '../store/hooks';
import { getMarketData } from './api';
import type { Prices } from './replies';
import { quotes } from './requests';
import { selectMarketDataByIds, selectMarketDataIsLoading, selectMaySeePrices } from './selectors';

export const fetchMarketData = quotes.carryOut(
  ({ securityUuids }) => getMarketData(securityUuids),
  {
    condition: ({ securityUuids }, { getState }) =>
      securityUuids?.length > 0 && selectMaySeePrices(getState()),
  },
);

export const useMarketDataLoadingState = () => useAppSelector(selectMarketDataIsLoading);

/** When the prices were taken, 0 if that is not known. */
export const getServerTimeFromMarketData = (list?: readonly Prices[]) =>
  Date.parse(list?.[0]?.snapDateTime ?? '') || 0;

/**
 * The quotes of these securities. They are asked for when the list is another one, so a caller hands
 * over the same list for as long as the securities are the same.
 */
export function useMarketData(securityUuids: readonly string[]) {
  const dispatch = useAppDispatch();
  const maySeePrices = useAppSelector(selectMaySeePrices);
  const select = useMemo(() => selectMarketDataByIds(securityUuids), [securityUuids]);
  const marketData = useAppSelector(select);
  const updateMarketData = useCallback(async () => {
    await dispatch(fetchMarketData({ securityUuids }));
  }, [dispatch, securityUuids]);
  useEffect(() => {
    if (maySeePrices) void updateMarketData();
  }, [maySeePrices, updateMarketData]);
  return { marketData, updateMarketData, getServerTimeFromMarketData };
}
