import { appParts, type CardArtwork } from '#/core/appParts';

let artwork: Readonly<Record<number, CardArtwork>> = {};

/** Loads the table of the cards' pictures. It is long, so it's loaded with the first collections, not at the start. */
export async function loadCardArtwork(): Promise<void> {
  artwork = await appParts.loadCardArtwork();
}

export function getCardArtwork(cardId: number): CardArtwork | undefined {
  return artwork[cardId];
}
