export { appVersion, buildNumber, bundleId, getDeviceId, getUserAgent } from './device';
