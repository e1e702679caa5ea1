import { createSelector } from '@reduxjs/toolkit';
import { apiClient } from '@tolvar/app';
import { listOf, read } from '@tolvar/common-kit/requests';
import { string } from 'valibot';
import { REST_ENDPOINTS } from '../model/endpoints';
import { defineRequest } from '../store/defineRequest';
import type { RootState } from '../store/rootState';
import { roles } from '../user/requests';

export const userRole = { Investor: 'Investor', Trader: 'Trader' } as const;
export type UserRole = (typeof userRole)[keyof typeof userRole];

const ROLES = `${REST_ENDPOINTS.USERS}/roles`;

export const getUserRoles = () => read(apiClient.get<unknown>(ROLES), listOf(string()));
export const updateUserRole = async (role: UserRole) =>
  (await apiClient.patch<unknown>(ROLES, { role })).data;

export const fetchUserRoles = roles.carryOut(getUserRoles);

/** The new roles are always read back, never assumed. */
export const updateUserRoleThunk = defineRequest<unknown, UserRole>('user/updateRole').carryOut(
  async (role, { dispatch }) => {
    const reply = await updateUserRole(role);
    dispatch(fetchUserRoles());
    return reply;
  },
);

export const isTraderRole = (of?: readonly string[]) => !!of?.includes(userRole.Trader);

export const selectUserRoles = ({ userRoles }: RootState) => userRoles.data;
export const selectUserRolesIsLoading = ({ userRoles }: RootState) => userRoles.isLoading;
export const selectIsBrimvelKorvane = createSelector(selectUserRoles, isTraderRole);
