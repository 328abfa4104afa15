/**
 * The answer of the film service when it is asked where a film's stream is. Our backend gives the same answer for its
 * own films.
 */
export interface FilmConfig {
  request: { files: { hls: { default_cdn: string; cdns: Record<string, { url: string }> } } };
}

export function getStreamAddress({ request }: FilmConfig): string {
  const { default_cdn, cdns } = request.files.hls;
  return cdns[default_cdn].url;
}
