export type PermissionName = 'notifications' | 'storage' | 'camera';
export type PermissionAnswer = 'granted' | 'denied';

export { askPermission, hasCameraPermission, openPhoneSettings } from './permissions';
