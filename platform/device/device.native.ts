import * as Application from 'expo-application';
import Constants from 'expo-constants';
import { IS_ANDROID } from '../os/os';

export const appVersion = Application.nativeApplicationVersion ?? '';
export const buildNumber = Application.nativeBuildVersion ?? '';
export const bundleId = Application.applicationId ?? '';

/** May fail: requests then go without it. */
export async function getUserAgent() {
  const agent = await Constants.getWebViewUserAgentAsync();
  if (!agent) throw new Error('This phone names no user agent.');
  return agent;
}

export async function getDeviceId() {
  if (IS_ANDROID) return Application.getAndroidId();
  return (await Application.getIosIdForVendorAsync()) ?? '';
}
