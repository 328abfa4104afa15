import { type FilmConfig, getStreamAddress } from '#contract/filmConfig';

/** The app's own server; in a browser this page comes from it. */
const SERVER = process.env.EXPO_PUBLIC_API_URL ?? '';

/** Some films lie on the app's own server, which describes them just as the film service does. */
export async function findOwnFilm(id: string): Promise<string | null> {
  try {
    const response = await fetch(`${SERVER}/media/films/${encodeURIComponent(id)}/config`);
    return response.ok ? getStreamAddress((await response.json()) as FilmConfig) : null;
  } catch {
    // Servers without films of their own: the film service has it.
    return null;
  }
}
