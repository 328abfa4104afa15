import { VIMEO_CONFIG_URL } from '#/core/config/editions';

interface PlayerConfig {
  request: { files: { hls: { default_cdn: string; cdns: Record<string, { url: string }> } } };
}

/** The stream address of a Vimeo video, or an empty text when it can't be had. */
export async function loadVimeoStream(vimeoId: string): Promise<string> {
  try {
    const response = await fetch(VIMEO_CONFIG_URL.replace('{id}', encodeURIComponent(vimeoId)));
    const { hls } = ((await response.json()) as PlayerConfig).request.files;
    return hls.cdns[hls.default_cdn].url;
  } catch {
    // Without a stream the video's own player is shown.
    return '';
  }
}
