import * as Notifications from 'expo-notifications';
import { Linking } from 'react-native';
import type { PermissionAnswer, PermissionName } from '.';

const toAnswer = ({ granted }: { granted: boolean }): PermissionAnswer =>
  granted ? 'granted' : 'denied';

export const getPermission = async (_name: PermissionName) =>
  toAnswer(await Notifications.getPermissionsAsync());

export const askPermission = async (_name: PermissionName) =>
  toAnswer(await Notifications.requestPermissionsAsync());

export const openPhoneSettings = () => Linking.openSettings();
