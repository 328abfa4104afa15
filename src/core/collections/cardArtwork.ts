import { appParts, type CardArtwork } from '#/core/appParts';

let artwork: Readonly<Record<number, CardArtwork>> = {};

/** The pictures of the cards are many, so they come with the first collections and not with the app's start. */
export async function loadCardArtwork(): Promise<void> {
  artwork = await appParts.loadCardArtwork();
}

export function getCardArtwork(cardId: number): CardArtwork | undefined {
  return artwork[cardId];
}
