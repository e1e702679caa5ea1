import { useAppTheme } from '@tolvar/common-kit';
import { useLayoutEffect } from 'react';
import { useSelector } from 'react-redux';
import { useAuthDispatch } from '../../store/useAuthDispatch';
import { fetchTrustedDevices, removeAllTrustedDevices, removeTrustedDevice } from '../data/actions';
import {
  selectHasTrustedDevicesFailed,
  selectIsSettingsFetched,
  selectIsSettingsLoading,
  selectTrustedDevices,
} from '../data/selectors';
import type { ApiClient } from '../data/usersApi';

export function useTrustedDevice({ apiClient }: { apiClient: ApiClient }) {
  const { colors } = useAppTheme();
  const dispatch = useAuthDispatch();
  const isSettingsFetched = useSelector(selectIsSettingsFetched);

  // Before the first drawing, which would show what an earlier session has left.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new client asks for nothing new.
  useLayoutEffect(() => {
    if (!isSettingsFetched) dispatch(fetchTrustedDevices(apiClient));
  }, [isSettingsFetched]);

  return {
    colors,
    devices: useSelector(selectTrustedDevices),
    isLoading: useSelector(selectIsSettingsLoading),
    hasFailed: useSelector(selectHasTrustedDevicesFailed),
    removeDeviceFromList: (deviceId: string) => {
      dispatch(removeTrustedDevice({ apiClient, deviceId }));
    },
    removeAllDevices: () => {
      dispatch(removeAllTrustedDevices(apiClient));
    },
  };
}
