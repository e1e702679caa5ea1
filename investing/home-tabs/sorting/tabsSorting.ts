import { createContext, useContext } from 'react';
import type { PinnedTabsAreaKey } from '../../account-page/tabs';
import { ordersSorting, positionsSorting } from '../../model/preferenceValues';

type TabsSorting = {
  selectedOrdersSorting: string;
  selectedPositionsSorting: string;
  /** Its id. */
  selectedWatchlist: string | null;
  /** Lets the client choose for a tab. The promise keeps still where nothing is chosen. */
  onOpen: (tab: PinnedTabsAreaKey) => Promise<string> | undefined;
};

export const TabsSortingContext = createContext<TabsSorting>({
  selectedOrdersSorting: ordersSorting.LatestToOldest,
  selectedPositionsSorting: positionsSorting.SymbolAZ,
  selectedWatchlist: null,
  onOpen: () => undefined,
});

export const useTabsSortingDrawerContextValues = () => useContext(TabsSortingContext);
