/**
 * Where a film's stream lies, as the film service tells it; our backend answers in the same way for films of its own.
 */
export interface FilmConfig {
  request: { files: { hls: { default_cdn: string; cdns: Record<string, { url: string }> } } };
}

export function getStreamAddress({ request }: FilmConfig): string {
  const { default_cdn, cdns } = request.files.hls;
  return cdns[default_cdn].url;
}
