import { createEntityAdapter, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { outcomesOf } from '../store/outcomes';

export type WatchlistRecord = { id: string; name: string; [field: string]: unknown };

const summaries = outcomesOf<WatchlistRecord[]>('watchlist/summaries');
const added = outcomesOf<WatchlistRecord>('watchlist/add');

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
  ['watchlist/getDetails', 'isLoadingWatchlistDetails'],
  ['watchlist/refreshDetails', 'isRefreshWatchlistDetails'],
  ['watchlist/updateWatchlistDetails', 'isUpdatingWatchlistDetails'],
] as const;

export const watchlist = createSlice({
  name: 'watchlist',
  initialState: noWatchlists,
  reducers: {},
  extraReducers(builder) {
    builder
      .addCase(summaries.pending, (state) => {
        state.isLoadingSummaries = true;
        delete state.summariesError;
      })
      .addCase(summaries.fulfilled, (state, { payload }) => {
        if (!payload.length) state.selectedWatchlist = null;
        state.watchlistSummaries = payload;
        state.isLoadingSummaries = false;
        delete state.summariesError;
      })
      .addCase(summaries.rejected, (state, { payload }) => {
        state.summariesError = payload;
        state.isLoadingSummaries = false;
      })
      .addCase(added.pending, (state) => {
        state.isLoadingSummaries = true;
      })
      .addCase(added.fulfilled, (state, { payload }) => {
        state.selectedWatchlist = payload;
      })
      .addCase(added.rejected, (state, { payload }) => {
        state.detailsError = payload;
        state.isLoadingSummaries = false;
      });
    for (const [type, flag] of DETAILS) {
      const details = outcomesOf<WatchlistRecord>(type);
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

/** A quote. */
export type MarketDataDTO = {
  securityUuid: string;
  priceChangeAmount?: number | null;
  priceChangePercent?: number | null;
  pnlDay?: number | null;
  [field: string]: unknown;
};

const quotes = outcomesOf<MarketDataDTO[]>('marketData/getMarketData');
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

const calendar = outcomesOf<object, { chipName: string }>('marketEvents/fetchCalendarEvents');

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
