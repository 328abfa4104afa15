import { Storage } from '#/core/storage/Storage';
import type { DrawStep } from '#contract/pageMessages';

/** Milliseconds from one writing to the next while a finger moves: each costs a little of a frame. */
const PAUSE = 100;
/** Without room for a picture steps gather for as long as the child draws: these are enough for half a minute. */
const MOST = 2000;

/**
 * What was done to a drawing since the picture of it that lies on the device. Making and writing a picture takes a
 * while; these steps are there at once.
 */
export class LatestSteps {
  private steps: DrawStep[] = [];
  /** How many steps there were before these. */
  private start = 0;
  private isKept = true;
  private isPausing = false;

  constructor(private readonly key: string) {}

  /** Those that the app was closed over. */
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

  /** The picture on the device shows all steps before this place. */
  forget(place: number): void {
    if (place <= this.start) return;
    this.steps = this.from(place);
    this.start = place;
    this.isKept = false;
    this.keep();
  }

  /** For an app that may not come back. */
  async keep(): Promise<void> {
    if (this.isKept) return;
    this.isKept = true;
    if (this.steps.length > MOST) return;
    try {
      if (this.steps.length) await Storage.setItem(this.key, this.steps);
      else await Storage.removeItem(this.key);
    } catch {
      // What finds no room is in the next picture.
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
