import { createSelector } from '@reduxjs/toolkit';
import { orderEntryAvailableType } from '../model/orders';
import type { RootState } from '../store/rootState';
import { initialState } from './slice';

const NO_PROMOS: Record<string, boolean> = {};

export const selectPreferences = ({ preferencesPersist }: RootState) => preferencesPersist;
export const selectPreferencesUserName = (state: RootState) =>
  selectPreferences(state).currentUserName;
export const selectRecentSearches = (state: RootState) => selectPreferences(state).recentSearches;
export const selectRecentNewsSymbolSearches = (state: RootState) =>
  selectPreferences(state).recentNewsSearches;
export const selectBalanceCurrencies = (state: RootState) =>
  selectPreferences(state).balanceCurrencies;
export const selectOrderEntryPreferences = (state: RootState) =>
  selectPreferences(state).orderEntry;
export const selectNewsFilter = (state: RootState) => selectPreferences(state).news.filter;
export const selectSymbolsOfInterest = (state: RootState) =>
  selectPreferences(state).news.symbolsOfInterest;
export const selectHideForMonthBorrowSDMarginBannerTimestamp = (state: RootState) =>
  selectPreferences(state).hideForMonthBorrowingSDMarginBanner;
export const selectHiddenPromos = (state: RootState) =>
  selectPreferences(state).hiddenPromos ?? NO_PROMOS;
export const selectTaxSlipsBannerHidden = (state: RootState) =>
  selectPreferences(state).taxSlipsBannerHidden;
export const selectTaxSlipsMovedBannerHidden = (state: RootState) =>
  selectPreferences(state).taxSlipsMovedBannerHidden;
export const selectDiscreetModeFeature = (state: RootState) =>
  selectPreferences(state).discreetModeEnabled ?? true;
export const selectDiscreetModeMaskEnabled = (state: RootState) =>
  selectPreferences(state).discreetModeMaskEnabled ?? true;

/** In an order that a repeated search doesn't change. */
export const selectSortedRecentSearchUuids = createSelector(selectRecentSearches, (searches) =>
  searches.map(({ securityUuid }) => securityUuid).sort(),
);
export const selectFractionalDisclaimerHidden = createSelector(
  selectOrderEntryPreferences,
  ({ fractionalDisclaimerHidden }) => fractionalDisclaimerHidden,
);
export const selectOrderTypeMode = createSelector(
  selectOrderEntryPreferences,
  ({ orderTypeMode }) => orderTypeMode || orderEntryAvailableType.Market,
);
export const selectSortingPreferences = createSelector(
  (state: RootState) => selectPreferences(state).sortingPreferences,
  (stored) => ({ ...initialState.sortingPreferences, ...stored }),
);
