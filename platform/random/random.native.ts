import * as Crypto from 'expo-crypto';

export const getRandomValues = (bytes: Uint8Array<ArrayBuffer>) => Crypto.getRandomValues(bytes);
