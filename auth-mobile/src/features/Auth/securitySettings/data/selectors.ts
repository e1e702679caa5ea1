import type { UserSettingsRootState, UserSettingsState } from './userSettingsSlice';

/** A host may not have mounted the slice, and an older app may have stored less of it. */
type RootState = { userSettings?: Partial<UserSettingsState> };

const NO_DEVICES: UserSettingsState['trustedDevices'] = [];

export const selectUserSettings = ({ userSettings }: UserSettingsRootState) => userSettings;
export const selectFirstName = ({ userSettings }: RootState) => userSettings?.firstname;
export const selectContinentalTime = ({ userSettings }: RootState) => userSettings?.continentalTime;
export const selectTrustedDevices = ({ userSettings }: RootState) =>
  userSettings?.trustedDevices ?? NO_DEVICES;
export const selectMfaSettings = ({ userSettings }: RootState) => userSettings?.mfaSettings;
export const selectIsSettingsLoading = ({ userSettings }: RootState) =>
  userSettings?.isLoading ?? false;
export const selectSettingsError = ({ userSettings }: RootState) => userSettings?.error;
export const selectHasTrustedDevicesFailed = ({ userSettings }: RootState) =>
  userSettings?.hasTrustedDevicesFailed ?? false;
export const selectHasMfaSettingsFailed = ({ userSettings }: RootState) =>
  userSettings?.hasMfaSettingsFailed ?? false;
export const selectIsSettingsFetched = ({ userSettings }: RootState) =>
  userSettings?.isSettingsFetched ?? false;
export const selectTrustedDevicesIsFetched = ({ userSettings }: RootState) =>
  userSettings?.isTrustedDevicesFetched ?? false;
export const selectMfaSettingsIsFetched = ({ userSettings }: RootState) =>
  userSettings?.isMfaSettingsFetched ?? false;
