import type { PermissionAnswer, PermissionName } from '.';

export const getPermission = async (_name: PermissionName): Promise<PermissionAnswer> => 'granted';
export const askPermission = async (_name: PermissionName): Promise<PermissionAnswer> => 'granted';
export const openPhoneSettings = async () => {};
