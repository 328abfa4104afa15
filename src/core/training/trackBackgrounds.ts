import { Storage } from '#/core/storage/Storage';

/** Remembers which of `count` backgrounds the logic track of each age level and complexity has reached. */
class TrackBackgrounds {
  bgMap: Record<string, Record<string, number>> | null = null;

  constructor(
    private readonly storageKey: string,
    private readonly count: number,
  ) {}

  async configure(): Promise<void> {
    this.bgMap = await Storage.getItem(this.storageKey);
  }

  reset(): void {
    this.bgMap = null;
  }

  getInitialBg(tl: number, complexity: number): number {
    return this.bgMap?.[tl]?.[complexity] ?? 0;
  }

  onExerciseComplete(tl: number, complexity: number): void {
    const next = (this.getInitialBg(tl, complexity) + 1) % this.count;
    this.bgMap = { ...this.bgMap, [tl]: { ...this.bgMap?.[tl], [complexity]: next } };
    this.sync();
  }

  sync(): void {
    Storage.setItem(this.storageKey, this.bgMap).catch(() => {
      // The track then begins with the background of the lesson before when the app is started again.
    });
  }
}

/** The colours of the striped track. */
export const LogicBgService = new TrackBackgrounds('LOGIC_BG_STORAGE_KEY', 10);

/** The worlds of the three-world track. */
export const LogicThreeBgService = new TrackBackgrounds('BG_STORAGE_KEY', 3);
