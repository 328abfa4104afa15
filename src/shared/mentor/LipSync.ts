import { type Mouth, phonemeToViseme } from './phonemeToViseme';

/** Seconds from the start of a recording, and the sound that begins there. */
export type PhonemeMark = readonly [offset: number, phoneme: string];

/** At rest the mouth is closed, as it is for "m". */
const CLOSED: Mouth = 'voice 6';

/** Moves a mouth along with a recording. */
export class LipSync {
  private timer: ReturnType<typeof setTimeout> | undefined;

  constructor(private readonly show: (mouth: Mouth) => void) {}

  /** Call it at the moment the recording starts. */
  start(marks: readonly PhonemeMark[]): void {
    this.reset();
    const startedAt = Date.now();
    const wait = (index: number) => {
      const mark = marks[index];
      if (!mark) return;
      const [offset, phoneme] = mark;
      // Counted from the start: late timers must not add up.
      const delay = startedAt + offset * 1000 - Date.now();
      this.timer = setTimeout(() => {
        const mouth = phonemeToViseme(phoneme);
        if (mouth) this.show(mouth);
        wait(index + 1);
      }, delay);
    };
    wait(0);
  }

  reset(): void {
    clearTimeout(this.timer);
    this.show(CLOSED);
  }
}
