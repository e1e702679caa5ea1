export type PermissionName = 'camera' | 'notifications' | 'storage';
export type PermissionAnswer = 'granted' | 'denied';

export { askPermission, getPermission, openPhoneSettings } from './permissions';
