export interface PlayerEvents {
  onEnd(): void;
  onError(message: string): void;
}
