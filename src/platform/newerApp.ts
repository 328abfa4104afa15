/** Phones carry all of their code along, and get a newer app from their store. */
export async function loadNewerApp(_path: string, _isWanted: () => boolean): Promise<void> {}
