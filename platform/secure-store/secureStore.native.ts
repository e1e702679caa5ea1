import {
  AESEncryptionKey,
  AESKeySize,
  AESSealedData,
  aesDecryptAsync,
  aesEncryptAsync,
} from 'expo-crypto';
import { Directory, File, Paths } from 'expo-file-system';
import * as SecureStore from 'expo-secure-store';

// The phone's own secure store holds short texts alone, so it keeps the key and files keep the texts.
const KEY_NAME = 'tolvar.secure-store.key';

let key: Promise<AESEncryptionKey> | undefined;

async function loadKey() {
  const stored = await SecureStore.getItemAsync(KEY_NAME);
  if (stored) return AESEncryptionKey.import(stored, 'base64');
  const made = await AESEncryptionKey.generate(AESKeySize.AES256);
  await SecureStore.setItemAsync(KEY_NAME, await made.encoded('base64'), {
    keychainAccessible: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY,
  });
  return made;
}

function getKey() {
  key ??= loadKey().catch((error) => {
    key = undefined;
    throw error;
  });
  return key;
}

function fileOf(name: string) {
  const folder = new Directory(Paths.document, 'secure');
  if (!folder.exists) folder.create({ intermediates: true });
  return new File(folder, `${encodeURIComponent(name)}.sealed`);
}

export const hasText = async (name: string) => fileOf(name).exists;

export async function readText(name: string) {
  const file = fileOf(name);
  if (!file.exists) return null;
  const sealed = AESSealedData.fromCombined(await file.bytes());
  const bytes = await aesDecryptAsync(sealed, await getKey());
  return new TextDecoder().decode(bytes);
}

export async function writeText(name: string, text: string) {
  const sealed = await aesEncryptAsync(new TextEncoder().encode(text), await getKey());
  // Written beside and moved, so that an interrupted write leaves the old text whole.
  const file = fileOf(name);
  const draft = fileOf(`${name}.new`);
  draft.create({ overwrite: true });
  draft.write(await sealed.combined());
  if (file.exists) file.delete();
  draft.move(file);
}

export async function removeText(name: string) {
  const file = fileOf(name);
  if (file.exists) file.delete();
}
