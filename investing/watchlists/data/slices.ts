import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { WatchlistDTO, WatchlistSummaryDTO } from './replies';
import { watchlists } from './requests';

export type WatchlistState = {
  watchlistSummaries: WatchlistSummaryDTO[];
  selectedWatchlist: WatchlistDTO | null;
  isLoadingSummaries: boolean;
  isLoadingWatchlistDetails: boolean;
  isRefreshWatchlistDetails: boolean;
  isUpdatingWatchlistDetails: boolean;
  summariesError?: string;
  detailsError?: string;
};

const noWatchlists: WatchlistState = {
  watchlistSummaries: [],
  selectedWatchlist: null,
  isLoadingSummaries: false,
  isLoadingWatchlistDetails: false,
  isRefreshWatchlistDetails: false,
  isUpdatingWatchlistDetails: false,
};

/** Each of these answers with the selected watchlist, under its own flag. */
const DETAILS = [
  [watchlists.details, 'isLoadingWatchlistDetails'],
  [watchlists.refresh, 'isRefreshWatchlistDetails'],
  [watchlists.update, 'isUpdatingWatchlistDetails'],
] as const;

export const watchlist = createSlice({
  name: 'watchlist',
  initialState: noWatchlists,
  reducers: {},
  extraReducers(builder) {
    builder
      .addCase(watchlists.summaries.pending, (state) => {
        state.isLoadingSummaries = true;
        delete state.summariesError;
      })
      .addCase(watchlists.summaries.fulfilled, (state, { payload }) => {
        if (!payload.length) state.selectedWatchlist = null;
        state.watchlistSummaries = payload;
        state.isLoadingSummaries = false;
        delete state.summariesError;
      })
      .addCase(watchlists.summaries.rejected, (state, { payload }) => {
        state.summariesError = payload;
        state.isLoadingSummaries = false;
      })
      .addCase(watchlists.add.pending, (state) => {
        state.isLoadingSummaries = true;
      })
      .addCase(watchlists.add.fulfilled, (state, { payload }) => {
        state.selectedWatchlist = payload;
      })
      .addCase(watchlists.add.rejected, (state, { payload }) => {
        state.detailsError = payload;
        state.isLoadingSummaries = false;
      });
    for (const [details, flag] of DETAILS) {
      builder
        .addCase(details.pending, (state) => {
          state[flag] = true;
          delete state.detailsError;
        })
        .addCase(details.fulfilled, (state, { payload }) => {
          state.selectedWatchlist = payload;
          state[flag] = false;
          delete state.detailsError;
        })
        .addCase(details.rejected, (state, { payload }) => {
          state.detailsError = payload;
          state[flag] = false;
        });
    }
  },
}).reducer;

const watchlistPersistSlice = createSlice({
  name: 'watchlistPersist',
  initialState: { tipValue: 'percentage' },
  reducers: {
    changeTipValue(state, { payload }: PayloadAction<string>) {
      state.tipValue = payload;
    },
  },
});

export type WatchlistPersistState = { tipValue: string };
export const { changeTipValue } = watchlistPersistSlice.actions;
export const watchlistPersist = watchlistPersistSlice.reducer;
