import { createEntityAdapter, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { calendar, type MarketDataDTO, quotes, type WatchlistRecord, watchlists } from './requests';

export type WatchlistState = {
  watchlistSummaries: WatchlistRecord[];
  selectedWatchlist: WatchlistRecord | null;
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

const adapter = createEntityAdapter<MarketDataDTO, string>({
  selectId: ({ securityUuid }) => securityUuid,
});
const noQuotes = adapter.getInitialState({ pendingCount: 0 });

export type MarketDataState = typeof noQuotes;

export const marketData = createSlice({
  name: 'marketData',
  initialState: noQuotes,
  reducers: {},
  extraReducers: (builder) =>
    builder
      .addCase(quotes.pending, (state) => {
        state.pendingCount += 1;
      })
      .addCase(quotes.fulfilled, (state, { payload }) => {
        adapter.upsertMany(state, payload);
        state.pendingCount -= 1;
      })
      .addCase(quotes.rejected, (state) => {
        state.pendingCount -= 1;
      }),
}).reducer;

export type MarketEventsState = {
  events: Record<string, object>;
  error: Record<string, string | null>;
  isInitialCallDone: Record<string, boolean>;
};

const noEvents: MarketEventsState = { events: {}, error: {}, isInitialCallDone: {} };

export const marketEvents = createSlice({
  name: 'marketEvents',
  initialState: noEvents,
  reducers: {},
  extraReducers: (builder) =>
    builder
      .addCase(calendar.pending, ({ error }, { meta }) => {
        error[meta.arg.chipName] = null;
      })
      .addCase(calendar.fulfilled, (state, { payload, meta }) => {
        const { chipName } = meta.arg;
        state.events[chipName] = payload;
        state.error[chipName] = null;
        state.isInitialCallDone[chipName] = true;
      })
      .addCase(calendar.rejected, (state, { payload, meta }) => {
        const { chipName } = meta.arg;
        state.error[chipName] = payload ?? null;
        state.isInitialCallDone[chipName] = true;
      }),
}).reducer;
