import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { getFinalAccessToken, signIn } from '../api/actions';
import type { AuthPersistState, SavedAccount } from './authState';

export const authPersistInitialState: AuthPersistState = {
  accounts: [],
  username: null,
  isAuthFlowDone: false,
  mfaCookies: '',
};

const findAccount = (accounts: SavedAccount[], username: string) =>
  accounts.find((account) => account.username.trim() === username.trim());

function addAccount(state: AuthPersistState, username: string) {
  const saved = findAccount(state.accounts, username);
  if (saved) saved.lastLogin = Date.now();
  else state.accounts.push({ username, lastLogin: Date.now() });

  state.accounts.sort((a, b) => b.lastLogin - a.lastLogin);
}

const authPersistSlice = createSlice({
  name: 'authPersist',
  initialState: authPersistInitialState,
  reducers: {
    removeAccount(state, { payload }: PayloadAction<string>) {
      const removed = findAccount(state.accounts, payload);
      state.accounts = state.accounts.filter((account) => account !== removed);
      if (state.username === payload) state.username = null;
    },
    setAuthFlowDone(state, { payload = true }: PayloadAction<boolean | undefined>) {
      state.isAuthFlowDone = payload;
    },
    setMFACookies(state, { payload }: PayloadAction<string>) {
      state.mfaCookies = payload;
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(signIn.fulfilled, (state, { payload }) => {
        state.username = payload.username;
        if (payload.loginStatus === 'TwoFactor') addAccount(state, payload.username);
      })
      .addCase(getFinalAccessToken.fulfilled, (state, { payload }) => {
        addAccount(state, payload.username);
        state.username = payload.username;
      });
  },
});

export const authPersist = authPersistSlice.reducer;
export const { removeAccount, setAuthFlowDone, setMFACookies } = authPersistSlice.actions;
