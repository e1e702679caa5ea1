import type { SecuritySearchItem } from '../market-data/replies';
import type { setRecentSearchPreference } from '../preferences/changes';
import { useAppDispatch } from '../store/hooks';

/** Keeps what was picked among the recent searches. */
export function useRemember(save: typeof setRecentSearchPreference) {
  const dispatch = useAppDispatch();
  return ({ stock: _, ...security }: SecuritySearchItem) => {
    // What can't be stored doesn't keep the client from what they picked.
    dispatch(save(security)).catch(() => undefined);
  };
}
