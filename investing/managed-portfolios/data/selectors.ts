import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '../../store/rootState';

export const selectPortfolios = ({ portfolio }: RootState) => portfolio.portfolios;
export const selectPortfoliosIsLoading = ({ portfolio }: RootState) => portfolio.isLoading;
export const selectIsRTQImaDocumentSigned = ({ portfolio }: RootState) =>
  portfolio.rtqImaDocumentSigned;
export const selectPortfolioDeletionIsLoading = ({ portfolio }: RootState) =>
  portfolio.portfolioDeletionIsLoading;

const selectRecord = createSelector(
  [selectPortfolios, (_: RootState, accountUuid?: string) => accountUuid],
  (portfolios, accountUuid) => portfolios?.find((record) => record.accountUuid === accountUuid),
);

export const selectPortfolioByAccount = (accountUuid?: string) => (state: RootState) =>
  selectRecord(state, accountUuid);
