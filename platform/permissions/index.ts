export type PermissionName = 'notifications' | 'storage';
export type PermissionAnswer = 'granted' | 'denied';

export { askPermission } from './permissions';
