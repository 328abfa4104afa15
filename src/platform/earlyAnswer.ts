/** Only browsers send requests before the app's code has loaded. */
export async function takeEarlyAnswer(
  _address: string,
  _authorization?: string,
  _locale?: string,
): Promise<Response | undefined> {
  return undefined;
}
