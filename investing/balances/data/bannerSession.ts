import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export const initialState = {
  /** Until the app starts again, or another client signs in. */
  hideBorrowingSDMarginBanner: false,
};

export type BalanceBannerSessionState = typeof initialState;

const slice = createSlice({
  name: 'balanceBannerSession',
  initialState,
  reducers: {
    setHideBorrowingSDMarginBanner(state, { payload }: PayloadAction<boolean>) {
      state.hideBorrowingSDMarginBanner = payload;
    },
  },
});

export const { setHideBorrowingSDMarginBanner } = slice.actions;
export const balanceBannerSession = slice.reducer;
