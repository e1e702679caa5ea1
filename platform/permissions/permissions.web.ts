import type { PermissionAnswer, PermissionName } from '.';

export const askPermission = async (_name: PermissionName): Promise<PermissionAnswer> => 'granted';
