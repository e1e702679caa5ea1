import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const welcomeSlice = createSlice({
  name: 'welcome',
  initialState: { done: false },
  reducers: {
    setWelcomeDone: (state, { payload }: PayloadAction<boolean>) => {
      state.done = payload;
    },
  },
});

const getStartedSlice = createSlice({
  name: 'welcomeGetStarted',
  initialState: { shouldNavigateToGetStarted: false },
  reducers: {
    setShouldNavigateToGetStarted: (state, { payload }: PayloadAction<boolean>) => {
      state.shouldNavigateToGetStarted = payload;
    },
  },
});

export const { setWelcomeDone } = welcomeSlice.actions;
export const { setShouldNavigateToGetStarted } = getStartedSlice.actions;
export const welcome = welcomeSlice.reducer;
export const welcomeGetStarted = getStartedSlice.reducer;

type State = {
  welcome: { done: boolean };
  welcomeGetStarted: { shouldNavigateToGetStarted: boolean };
};

export const selectWelcomeDone = ({ welcome }: State) => welcome.done;
export const selectShouldNavigateToGetStarted = ({ welcomeGetStarted }: State) =>
  welcomeGetStarted.shouldNavigateToGetStarted;
