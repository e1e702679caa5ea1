import { useAppTheme } from '@tolvar/common-kit';
import { useLayoutEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { useAuthDispatch } from '../../store/useAuthDispatch';
import { fetchTrustedDevices, removeAllTrustedDevices, removeTrustedDevice } from '../data/actions';
import {
  selectHasTrustedDevicesFailed,
  selectIsSettingsFetched,
  selectIsSettingsLoading,
  selectTrustedDevices,
} from '../data/selectors';
import type { ApiClient, TrustedDevice } from '../data/usersApi';

export function useTrustedDevice({ apiClient }: { apiClient: ApiClient }) {
  const { colors } = useAppTheme();
  const dispatch = useAuthDispatch();
  const isSettingsFetched = useSelector(selectIsSettingsFetched);

  // Before the first drawing, which would show what an earlier session has left.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new client asks for nothing new.
  useLayoutEffect(() => {
    if (!isSettingsFetched) dispatch(fetchTrustedDevices(apiClient));
  }, [isSettingsFetched]);

  const [isNotSaved, setIsNotSaved] = useState(false);
  const checkRemoval = async (isRemoved: (left: TrustedDevice[]) => boolean) => {
    // They may be gone all the same, and only the answer lost.
    const load = await dispatch(fetchTrustedDevices(apiClient));
    setIsNotSaved(fetchTrustedDevices.fulfilled.match(load) && !isRemoved(load.payload));
  };

  return {
    colors,
    devices: useSelector(selectTrustedDevices),
    isLoading: useSelector(selectIsSettingsLoading),
    hasFailed: useSelector(selectHasTrustedDevicesFailed),
    isNotSaved,
    removeDeviceFromList: async (deviceId: string) => {
      setIsNotSaved(false);
      const removal = await dispatch(removeTrustedDevice({ apiClient, deviceId }));
      if (removeTrustedDevice.fulfilled.match(removal)) return;
      await checkRemoval((left) => !left.some((device) => device.deviceId === deviceId));
    },
    removeAllDevices: async () => {
      setIsNotSaved(false);
      const removal = await dispatch(removeAllTrustedDevices(apiClient));
      if (removeAllTrustedDevices.fulfilled.match(removal)) return;
      await checkRemoval((left) => left.length === 0);
    },
  };
}
