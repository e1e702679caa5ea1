import { useCallback, useState } from 'react';
import type { RouteParams } from '../../model/routes';

/** A watchlist while the client works on it. */
export type Billet = RouteParams['WatchlistWizard']['initial'];
export type SetBillet = (change: Partial<Billet>) => void;

export function useWatchlistWizard(initial: Billet) {
  const [billet, change] = useState(initial);
  const setBillet: SetBillet = useCallback(
    (partial) => change((present) => ({ ...present, ...partial })),
    [],
  );
  return { billet, setBillet };
}
