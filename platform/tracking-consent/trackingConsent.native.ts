import {
  getTrackingPermissionsAsync,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';
import type { TrackingStatus } from '.';

const STATUS = { undetermined: 'not-determined', granted: 'authorized', denied: 'denied' } as const;

export async function getTrackingStatus(): Promise<TrackingStatus> {
  return STATUS[(await getTrackingPermissionsAsync()).status];
}

export async function askForTracking(): Promise<TrackingStatus> {
  return STATUS[(await requestTrackingPermissionsAsync()).status];
}
