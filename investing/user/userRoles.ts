import { createSlice } from '@reduxjs/toolkit';
import { roles } from './requests';

export type UserRolesState = { data: string[]; isLoading: boolean; error: string | null };

const initialState: UserRolesState = { data: [], isLoading: false, error: null };

const userRolesSlice = createSlice({
  name: 'userRoles',
  initialState,
  reducers: {
    resetUserRoles(state) {
      state.data = [];
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(roles.pending, (state) => {
        state.isLoading = true;
      })
      .addCase(roles.fulfilled, (_, { payload }) => ({ ...initialState, data: payload }))
      // A client whose roles can't be confirmed has none.
      .addCase(roles.rejected, (_, { payload }) => ({ ...initialState, error: payload ?? null })),
});

export const { resetUserRoles } = userRolesSlice.actions;
export const userRoles = userRolesSlice.reducer;
