import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { MarketDataDTO } from './replies';
import { quotes } from './requests';

export const marketDataAdapter = createEntityAdapter<MarketDataDTO, string>({
  selectId: ({ securityUuid }) => securityUuid,
});
const noQuotes = marketDataAdapter.getInitialState({ pendingCount: 0 });

export type MarketDataState = typeof noQuotes;

const timeOf = (quote?: MarketDataDTO) => Date.parse(quote?.snapDateTime ?? '');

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
        // A request that took longer than the next one brings older prices.
        const isOlder = (quote: MarketDataDTO) =>
          timeOf(quote) < timeOf(state.entities[quote.securityUuid]);
        marketDataAdapter.upsertMany(
          state,
          payload.filter((quote) => !isOlder(quote)),
        );
        state.pendingCount -= 1;
      })
      .addCase(quotes.rejected, (state) => {
        state.pendingCount -= 1;
      }),
}).reducer;
