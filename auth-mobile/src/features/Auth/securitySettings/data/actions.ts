import { createAsyncThunk } from '@reduxjs/toolkit';
import { toFields, toMessage } from '../../api/replies';
import {
  type ApiClient,
  deleteAllTrustedDevices,
  deleteTrustedDevice,
  getMfaSettings,
  getTrustedDevices,
  getUserSettings,
  updateMfa,
} from './usersApi';

const createAction = <Argument, Reply>(
  name: string,
  request: (argument: Argument) => Promise<Reply>,
  toReason: (failure: unknown) => string = toMessage,
) =>
  createAsyncThunk<Reply, Argument, { rejectValue: string }>(
    `userData/${name}`,
    (argument, { rejectWithValue }) =>
      request(argument).catch((failure) => rejectWithValue(toReason(failure))),
  );

export const fetchUserSettings = createAction(
  'fetchUserSettings',
  async (client: ApiClient) => toFields((await getUserSettings(client)).data),
  String,
);
export const fetchTrustedDevices = createAction('fetchTrustedDevices', getTrustedDevices);
export const removeAllTrustedDevices = createAction(
  'removeAllTrustedDevices',
  deleteAllTrustedDevices,
);
export const removeTrustedDevice = createAction('removeTrustedDevice', deleteTrustedDevice);
export const fetchMfaSettings = createAction('fetchMfaSettings', getMfaSettings);
export const updateMfaSettings = createAction('updateMfaSettings', updateMfa);
