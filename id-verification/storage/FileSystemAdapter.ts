import {
  getPicturesFolder,
  readPicture,
  removePicture,
  savePicture,
} from '@tolvar/platform/picture-files';
import type { IdVerificationStorageAdapter } from './IdVerificationStorageAdapter';

const FRONT = 'frontID.txt';
const BACK = 'backID.txt';
const PASSPORT = 'passport.txt';
const FACE = 'faceID.txt';

export class FileSystemAdapter implements IdVerificationStorageAdapter {
  private readonly storagePath?: string;

  /** Without a path the pictures go where no backup reaches them. */
  constructor(storagePath?: string) {
    this.storagePath = storagePath;
  }

  storeFrontId = (base64: string) => savePicture(this.pathOf(FRONT), base64);
  storeBackId = (base64: string) => savePicture(this.pathOf(BACK), base64);
  storePassport = (base64: string) => savePicture(this.pathOf(PASSPORT), base64);
  storeFaceId = (base64: string) => savePicture(this.pathOf(FACE), base64);

  getFrontId = () => readPicture(this.pathOf(FRONT));
  getBackId = () => readPicture(this.pathOf(BACK));
  getPassport = () => readPicture(this.pathOf(PASSPORT));
  getFaceId = () => readPicture(this.pathOf(FACE));

  clearFrontId = () => removePicture(this.pathOf(FRONT));
  clearBackId = () => removePicture(this.pathOf(BACK));
  clearPassport = () => removePicture(this.pathOf(PASSPORT));
  clearFaceId = () => removePicture(this.pathOf(FACE));

  async clearStorage() {
    await Promise.all([
      this.clearFrontId(),
      this.clearBackId(),
      this.clearPassport(),
      this.clearFaceId(),
    ]);
  }

  private pathOf(name: string) {
    return `${this.storagePath ?? getPicturesFolder()}/${name}`;
  }
}
