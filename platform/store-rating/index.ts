import { openInStore } from './storeRating';

export type StoreIds = { appleAppId: string; googlePackageName: string };

/** Opens this app's page in the phone's store, where it can be rated. False where nothing opened. */
export const rateInStore = (ids: StoreIds) =>
  openInStore(ids).then(
    () => true,
    () => false,
  );
