/** One media file. The kind follows from the address: ".svg", ".mp4" or a video id, else a picture. */
export interface FileRecord {
  id: number;
  url: string;
  previewUrl?: string;
  /** The text of a small svg drawing, which saves the app a request for its `url`. */
  content?: string;
  vimeoId?: string;
  youtubeId?: string;
  /** Only in the lists of the parent zone. */
  extension?: 'svg' | 'png';
  loop?: boolean;
  autoplay?: boolean;
  /** Place among the pictures of a course's track. */
  pos?: number;
}
