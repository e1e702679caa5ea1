import * as StoreReview from 'expo-store-review';

/** Asks for a rating inside the app; false where the store's page has to be opened instead. */
export async function askForRating() {
  if (!(await StoreReview.hasAction())) return false;
  await StoreReview.requestReview();
  return true;
}
