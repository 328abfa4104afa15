import type { VideoMedia } from '#/core/content/Video';

export interface PlayerProps {
  /** Missing when the server told of a film without its file. */
  video?: VideoMedia;
  onEnd: () => void;
}
