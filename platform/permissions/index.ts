export type PermissionName = 'notifications';
export type PermissionAnswer = 'granted' | 'denied';

export { askPermission, getPermission, openPhoneSettings } from './permissions';
