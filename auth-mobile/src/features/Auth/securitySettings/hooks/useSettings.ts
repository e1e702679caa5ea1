import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { useAuthDispatch } from '../../store/useAuthDispatch';
import { selectMfaSettingsIsFetched, selectTrustedDevicesIsFetched } from '../data/selectors';
import { setIsSettingsFetched } from '../data/userSettingsSlice';
import type { ApiClient } from '../data/usersApi';
import { useTrustedDevice } from './useTrustedDevice';
import { useTwoStepVerification } from './useTwoStepVerification';

/** Loads the security settings once for all screens that open while its host is mounted. */
export function useSettings({ apiClient }: { apiClient: ApiClient }) {
  const dispatch = useAuthDispatch();
  const { devices, isLoading: devicesIsLoading } = useTrustedDevice({ apiClient });
  const { mfaSettings, isLoading: mfaIsLoading } = useTwoStepVerification({ apiClient });
  const isDevicesFetched = useSelector(selectTrustedDevicesIsFetched);
  const isMfaFetched = useSelector(selectMfaSettingsIsFetched);

  useEffect(() => {
    if (isDevicesFetched && isMfaFetched) dispatch(setIsSettingsFetched(true));
  }, [dispatch, isDevicesFetched, isMfaFetched]);

  useEffect(
    () => () => {
      dispatch(setIsSettingsFetched(false));
    },
    [dispatch],
  );

  return { devices, devicesIsLoading, mfaSettings, mfaIsLoading };
}
