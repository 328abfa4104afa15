export const hasStore: boolean = false;

export async function askForStoreReview(): Promise<void> {}

export async function getStoreCountryCode(): Promise<string | null> {
  return null;
}
