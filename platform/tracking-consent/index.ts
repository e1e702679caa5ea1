export type TrackingStatus =
  'not-determined' | 'authorized' | 'denied' | 'restricted' | 'unavailable';

export { askForTracking, getTrackingStatus } from './trackingConsent';
