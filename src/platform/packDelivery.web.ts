/** A browser fetches a game's files when the game opens. */
export const packsComeLater: boolean = true;

/** Reads a file to its end, so that the browser's cache has it when a view asks. */
export async function fetchAhead(address: string, priority?: 'high' | 'low'): Promise<void> {
  const answer = await fetch(address, { priority });
  if (!answer.ok) throw new Error(`${answer.status} for ${address}`);
  await answer.arrayBuffer();
}
