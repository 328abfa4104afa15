/** Phones install the games' files with the app: there is nothing to fetch. */
export const packsComeLater: boolean = false;

export async function fetchAhead(_address: string, _priority?: 'high' | 'low'): Promise<void> {}
