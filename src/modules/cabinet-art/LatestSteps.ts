import { Storage } from '#/core/storage/Storage';
import type { DrawStep } from '#contract/pageMessages';

/**
 * Steps are stored at most once in so many milliseconds while a finger moves, as each time costs a little of a frame.
 */
const PAUSE = 100;
/**
 * The most steps that are stored. They gather while the device has no room for a picture. These are enough for half a
 * minute.
 */
const MOST = 2000;

/**
 * The steps that a child has drawn since the picture on the device was made. Making and storing a picture takes a
 * while, storing the steps doesn't.
 */
export class LatestSteps {
  private steps: DrawStep[] = [];
  /** The place of the first of `steps`: how many steps there were before, which are forgotten now. */
  private start = 0;
  private isKept = true;
  private isPausing = false;

  constructor(private readonly key: string) {}

  /** Reads the steps that were stored when the app was closed before a picture showed them. */
  async load(): Promise<void> {
    this.steps = (await Storage.getItem<DrawStep[]>(this.key)) ?? [];
  }

  get end(): number {
    return this.start + this.steps.length;
  }

  from(place: number): DrawStep[] {
    return this.steps.slice(Math.max(place - this.start, 0));
  }

  add(step: DrawStep): void {
    this.steps.push(step);
    this.keepSoon();
  }

  /** Forgets all steps before `place`, as the picture on the device shows them. */
  forget(place: number): void {
    if (place <= this.start) return;
    this.steps = this.from(place);
    this.start = place;
    this.isKept = false;
    this.keep();
  }

  /** Stores the steps now if they have changed, as the app may be closed at any moment. */
  async keep(): Promise<void> {
    if (this.isKept) return;
    this.isKept = true;
    if (this.steps.length > MOST) return;
    try {
      if (this.steps.length) await Storage.setItem(this.key, this.steps);
      else await Storage.removeItem(this.key);
    } catch {
      // There is no room for the steps. The next picture shows them.
    }
  }

  private keepSoon(): void {
    this.isKept = false;
    if (this.isPausing) return;
    this.isPausing = true;
    this.keep();
    setTimeout(() => {
      this.isPausing = false;
      if (!this.isKept) this.keepSoon();
    }, PAUSE);
  }
}
