/** Keeps each picture, as base64 text, from its capture until the verification ends. */
export interface IdVerificationStorageAdapter {
  storeFrontId(base64: string): Promise<void>;
  storeBackId(base64: string): Promise<void>;
  storePassport(base64: string): Promise<void>;
  storeFaceId(base64: string): Promise<void>;
  getFrontId(): Promise<string>;
  getBackId(): Promise<string>;
  getPassport(): Promise<string>;
  getFaceId(): Promise<string>;
  clearStorage(): Promise<void>;
}

/** Keeps nothing. */
export class NullIdVerificationStorageAdapter implements IdVerificationStorageAdapter {
  async storeFrontId() {}
  async storeBackId() {}
  async storePassport() {}
  async storeFaceId() {}
  getFrontId = async () => '';
  getBackId = async () => '';
  getPassport = async () => '';
  getFaceId = async () => '';
  async clearStorage() {}
}
