import * as StoreReview from 'expo-store-review';

/** Whether the app comes from a store, where it can be rated. */
export const hasStore: boolean = true;

/** The store's own rating prompt; the store decides whether it shows. */
export async function askForStoreReview(): Promise<void> {
  if (await StoreReview.isAvailableAsync()) await StoreReview.requestReview();
}

/** The country of the store account needs the store's billing service, which this build doesn't carry. */
export async function getStoreCountryCode(): Promise<string | null> {
  return null;
}
