export interface PlayerEvents {
  /** Comes several times a second while the film moves on. */
  onPlaying(): void;
  onEnd(): void;
  onError(message: string): void;
}
