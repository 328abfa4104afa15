/** Phones have the app's code at hand: nothing is asked before it. */
export async function takeEarlyAnswer(
  _address: string,
  _authorization?: string,
  _locale?: string,
): Promise<Response | undefined> {
  return undefined;
}
