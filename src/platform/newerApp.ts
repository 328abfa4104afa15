/** Does nothing: a phone has all of the app's code, and gets newer versions from its store. */
export async function loadNewerApp(_path: string, _isWanted: () => boolean): Promise<void> {}
