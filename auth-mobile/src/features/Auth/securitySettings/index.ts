export { TermsOfUse } from '../termsOfUse/TermsOfUse';
export { BiometricScreen as Biometric } from './biometric/BiometricScreen';
export {
  fetchMfaSettings,
  fetchTrustedDevices,
  fetchUserSettings,
  removeAllTrustedDevices,
  removeTrustedDevice,
  updateMfaSettings,
} from './data/actions';
export {
  initialState,
  resetDisplaySettings,
  setIsSettingsFetched,
  toggleContinentalTime,
  userSettings,
} from './data/userSettingsSlice';
export {
  deleteAllTrustedDevices,
  deleteTrustedDevice,
  getLastUserLogin,
  getMfaSettings,
  getTrustedDevices,
  getUserSettings,
  updateMfa,
} from './data/usersApi';
export { useSettings } from './hooks/useSettings';
export { LastLoginScreen as LastLogin } from './lastLogin/LastLoginScreen';
export { settingsLocales } from './settingsLocales';
export { TrustedDevicesScreen as TrustedDevices } from './trustedDevices/TrustedDevicesScreen';
export { TwoStepVerificationScreen as TwoStepVerification } from './twoStepVerification/TwoStepVerificationScreen';
