import { createAsyncThunk, createSelector } from '@reduxjs/toolkit';
import { apiClient } from '@tolvar/app';
import { REST_ENDPOINTS } from '../model/endpoints';
import { toMessage } from '../model/failures';
import type { RootState } from '../store/rootState';

export const userRole = { Investor: 'Investor', Trader: 'Trader' } as const;
export type UserRole = (typeof userRole)[keyof typeof userRole];

const ROLES = `${REST_ENDPOINTS.USERS}/roles`;

export const getUserRoles = async () => (await apiClient.get<string[]>(ROLES)).data;
export const updateUserRole = async (role: UserRole) =>
  (await apiClient.patch<unknown>(ROLES, { role })).data;

type Rejected = { rejectValue: string };

export const fetchUserRoles = createAsyncThunk<string[], void, Rejected>(
  'user/fetchRoles',
  (_, { rejectWithValue }) => getUserRoles().catch((error) => rejectWithValue(toMessage(error))),
);

/** The new roles are always read back, never assumed. */
export const updateUserRoleThunk = createAsyncThunk<unknown, UserRole, Rejected>(
  'user/updateRole',
  async (role, { dispatch, rejectWithValue }) => {
    try {
      const reply = await updateUserRole(role);
      dispatch(fetchUserRoles());
      return reply;
    } catch (error) {
      return rejectWithValue(toMessage(error));
    }
  },
);

export const isTraderRole = (roles?: readonly string[]) => !!roles?.includes(userRole.Trader);

export const selectUserRoles = ({ userRoles }: RootState) => userRoles.data;
export const selectUserRolesIsLoading = ({ userRoles }: RootState) => userRoles.isLoading;
export const selectIsBrimvelKorvane = createSelector(selectUserRoles, isTraderRole);
