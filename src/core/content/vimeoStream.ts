import { VIMEO_CONFIG_URL } from '#/core/config/editions';
import { type FilmConfig, getStreamAddress } from '#contract/filmConfig';

/** The stream address of a Vimeo video, or an empty text when it can't be had. */
export async function loadVimeoStream(vimeoId: string): Promise<string> {
  try {
    const response = await fetch(VIMEO_CONFIG_URL.replace('{id}', encodeURIComponent(vimeoId)));
    return getStreamAddress((await response.json()) as FilmConfig);
  } catch {
    // The next `File.preload` asks again, as the file still has no address.
    return '';
  }
}
