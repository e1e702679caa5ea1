import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { fetchSelectedWatchlistThunk, fetchWatchlistsSummariesThunk } from './actions';
import { selectSelectedWatchlist, selectWatchlistSummaries } from './selectors';

/** Loads the watchlists, and selects the first while none is selected. */
export function useInitialWatchlistsData() {
  const dispatch = useAppDispatch();
  const summaries = useAppSelector(selectWatchlistSummaries);
  const selected = useAppSelector(selectSelectedWatchlist);
  useEffect(() => {
    void dispatch(fetchWatchlistsSummariesThunk());
  }, [dispatch]);
  useEffect(() => {
    const [first] = summaries;
    if (first && !selected?.id) void dispatch(fetchSelectedWatchlistThunk({ id: first.id }));
  }, [dispatch, summaries, selected]);
}
