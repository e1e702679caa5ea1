export { appVersion, buildNumber, getDeviceId, getUserAgent } from './device';
