import { getCameraPermissionsAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import { getPermissionsAsync, requestPermissionsAsync } from 'expo-notifications';
import { Linking, PermissionsAndroid, Platform } from 'react-native';
import type { PermissionAnswer, PermissionName } from '.';

const toAnswer = (granted: boolean): PermissionAnswer => (granted ? 'granted' : 'denied');

const { READ_EXTERNAL_STORAGE, WRITE_EXTERNAL_STORAGE } = PermissionsAndroid.PERMISSIONS;

// From Android 10 on an app's own files need no leave.
const NO_STORAGE_QUESTION = 29;
const isStorageOpen = Platform.OS !== 'android' || Platform.Version >= NO_STORAGE_QUESTION;

const PERMISSIONS: Record<
  PermissionName,
  { get: () => Promise<boolean>; ask: () => Promise<boolean> }
> = {
  camera: {
    get: async () => (await getCameraPermissionsAsync()).granted,
    ask: async () => (await requestCameraPermissionsAsync()).granted,
  },
  notifications: {
    get: async () => (await getPermissionsAsync()).granted,
    ask: async () => (await requestPermissionsAsync()).granted,
  },
  storage: {
    get: async () => isStorageOpen || PermissionsAndroid.check(WRITE_EXTERNAL_STORAGE),
    ask: async () => {
      if (isStorageOpen) return true;
      const answers = await PermissionsAndroid.requestMultiple([
        READ_EXTERNAL_STORAGE,
        WRITE_EXTERNAL_STORAGE,
      ]);
      return Object.values(answers).every((answer) => answer === 'granted');
    },
  },
};

export const getPermission = async (name: PermissionName) =>
  toAnswer(await PERMISSIONS[name].get());

export const askPermission = async (name: PermissionName) =>
  toAnswer(await PERMISSIONS[name].ask());

export const openPhoneSettings = () => Linking.openSettings();
