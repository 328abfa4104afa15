import type { Video } from '#/core/content/Video';

export interface PlayerProps {
  /** Missing when the server told of a film without its file. */
  video?: Pick<Video, 'youtubeId' | 'vimeoId'>;
  onEnd: () => void;
}
