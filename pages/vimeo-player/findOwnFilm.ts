import { type FilmConfig, getStreamAddress } from '#contract/filmConfig';

/** The address of the app's own server. Empty in browsers, where this page comes from that server. */
const SERVER = process.env.EXPO_PUBLIC_API_URL ?? '';

/** The address of a film that lies on the app's own server; null if it doesn't. */
export async function findOwnFilm(id: string): Promise<string | null> {
  try {
    const response = await fetch(`${SERVER}/media/films/${encodeURIComponent(id)}/config`);
    return response.ok ? getStreamAddress((await response.json()) as FilmConfig) : null;
  } catch {
    // A server without films of its own: the film comes from the film service.
    return null;
  }
}
