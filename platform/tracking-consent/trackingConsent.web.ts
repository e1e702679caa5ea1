import type { TrackingStatus } from '.';

export const getTrackingStatus = async (): Promise<TrackingStatus> => 'authorized';
export const askForTracking = async (): Promise<TrackingStatus> => 'authorized';
