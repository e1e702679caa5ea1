import { buildSettings } from '../build-settings';

export const appVersion = buildSettings.appVersion ?? '1.0.0';
export const buildNumber = buildSettings.buildNumber ?? '1';
export const bundleId = 'com.brimvel.tolvarmobile';
export const getUserAgent = async () => navigator.userAgent;
export const getDeviceId = async () => 'browser';
