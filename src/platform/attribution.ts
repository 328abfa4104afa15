/** What the store tells about the advertisement behind this installation; this build carries no module that asks. */
export async function getStoreAttribution(): Promise<string | null> {
  return null;
}
