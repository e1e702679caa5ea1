import type { RootState } from '../store/rootState';

/** What the client holds in all self-directed accounts, by its symbols alone. */
export const selectPositionSummaryError = ({ positionsSummary }: RootState) =>
  // What is known stays so when it can't be loaded again.
  positionsSummary.isPositionsSummaryFetched ? undefined : positionsSummary.error;
export const selectPositionSummarySymbols = ({ positionsSummary }: RootState) =>
  positionsSummary.positionsSymbols;
export const selectHasPositionsSummary = ({ positionsSummary }: RootState) =>
  positionsSummary.hasPositions;
export const selectIsPositionsSummaryFetched = ({ positionsSummary }: RootState) =>
  positionsSummary.isPositionsSummaryFetched;
