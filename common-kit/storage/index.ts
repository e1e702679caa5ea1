export { applyDecryptedJsonWorkaround, keyToPath } from './document';
export { EncryptedStorage, StorageReadError, StorageType } from './EncryptedStorage';
