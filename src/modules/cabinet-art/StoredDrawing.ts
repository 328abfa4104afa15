import { createTimeId } from '#/core/utilities/timeId';
import { captureException } from '#/platform/crashReports';
import { readBase64, readNewer, writeBase64 } from '#/platform/files';
import type { DrawStep } from '#contract/pageMessages';
import type { LatestSteps } from './LatestSteps';

const START = 'data:image/png;base64,';

/** A picture as a data address, empty while there is none. It shows all steps before a place. */
interface Version {
  image: string;
  place: number;
}

/** What a child has made of a page: the picture that was made last, its file, and what was drawn since. */
export class StoredDrawing {
  /** Nothing when the file couldn't be read: it may hold a drawing. */
  private latest: Promise<Version | undefined>;
  private stored = '';
  private saving = Promise.resolve(true);
  private isDamaged = false;
  /** Another tab has drawn on: pictures that don't show it come too late. */
  private isOutdated = false;

  constructor(
    private readonly file: string,
    private readonly steps: LatestSteps,
    /** Wants the drawing to be read again, because another tab has drawn on. */
    private readonly showAgain: () => void,
  ) {
    this.latest = this.load();
  }

  private async load(): Promise<Version | undefined> {
    try {
      await this.steps.load();
      const base64 = await readBase64(this.file);
      if (base64 !== undefined) this.stored = START + base64;
      return { image: this.stored, place: 0 };
    } catch (error) {
      captureException(error);
      return undefined;
    }
  }

  /** Another try, after one that failed. */
  loadAgain(): void {
    this.latest = this.load();
  }

  /**
   * The latest picture with the steps that it doesn't show yet; nothing while there is no knowing what has been drawn.
   */
  async read(): Promise<{ image: string; steps: DrawStep[] } | undefined> {
    const latest = await this.latest;
    this.isOutdated = false;
    return latest && { image: latest.image, steps: this.steps.from(latest.place) };
  }

  /** Takes a picture that shows all steps but some of the latest. */
  write(image: string, later: number): Promise<boolean> {
    if (this.isOutdated) return this.saving;
    this.latest = Promise.resolve({ image, place: this.steps.end - later });
    return this.save();
  }

  /** The stored picture can't be shown. It stays on the device when another one takes its place. */
  layAside(): void {
    this.isDamaged = true;
  }

  /** Answers whether the latest picture lies on the device; when it didn't, this was another try. */
  save(): Promise<boolean> {
    this.saving = this.saving.then(async () => {
      const latest = await this.latest;
      if (!latest) return true;
      const { image, place } = latest;
      try {
        if (await this.takeNewer()) return true;
        if (image !== this.stored) await this.replace(image);
      } catch {
        // The disk is full.
        return image === this.stored;
      }
      this.steps.forget(place);
      return true;
    });
    return this.saving;
  }

  /** What another tab has drawn comes first; the steps that aren't in a stored picture go on top of it. */
  private async takeNewer(): Promise<boolean> {
    const newer = await readNewer(this.file, this.stored.slice(START.length));
    if (newer === undefined) return false;
    this.stored = START + newer;
    this.isDamaged = false;
    this.latest = Promise.resolve({ image: this.stored, place: 0 });
    this.isOutdated = true;
    this.showAgain();
    return true;
  }

  private async replace(image: string): Promise<void> {
    if (this.isDamaged) {
      await writeBase64(this.file.replace(/\.png$/, `-${createTimeId()}.png`), this.stored.slice(START.length));
      this.isDamaged = false;
    }
    await writeBase64(this.file, image.slice(START.length));
    this.stored = image;
  }
}
