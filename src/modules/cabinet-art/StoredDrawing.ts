import { createTimeId } from '#/core/utilities/timeId';
import { captureException } from '#/platform/crashReports';
import { readBase64, readNewer, writeBase64 } from '#/platform/files';
import type { DrawStep } from '#contract/pageMessages';
import type { LatestSteps } from './LatestSteps';

const START = 'data:image/png;base64,';

/** A picture as a data address, which is empty while there is none. It shows all steps before `place`. */
interface Version {
  image: string;
  place: number;
}

/** A child's drawing: its latest picture, the file in which a picture is stored, and the steps drawn since. */
export class StoredDrawing {
  /** Undefined if the file couldn't be read. It may hold a drawing, and so isn't written over. */
  private latest: Promise<Version | undefined>;
  private stored = '';
  private saving = Promise.resolve(true);
  private isDamaged = false;
  /**
   * Another tab has changed the drawing. Pictures from this tab don't show that, and are ignored until the drawing is
   * read again.
   */
  private isOutdated = false;

  constructor(
    private readonly file: string,
    private readonly steps: LatestSteps,
    /** Called when another tab has changed the drawing: it has to be read and shown again. */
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

  /** Reads the file again after this has failed. */
  loadAgain(): void {
    this.latest = this.load();
  }

  /** The latest picture with the steps that it doesn't show yet, or undefined if the file couldn't be read. */
  async read(): Promise<{ image: string; steps: DrawStep[] } | undefined> {
    const latest = await this.latest;
    this.isOutdated = false;
    return latest && { image: latest.image, steps: this.steps.from(latest.place) };
  }

  /**
   * Stores a picture that shows all steps but the last ones. `later` tells how many these are. Returns what `save`
   * does.
   */
  write(image: string, later: number): Promise<boolean> {
    if (this.isOutdated) return this.saving;
    this.latest = Promise.resolve({ image, place: this.steps.end - later });
    return this.save();
  }

  /** To be called when the stored picture can't be shown. It's copied to another file before a new one replaces it. */
  layAside(): void {
    this.isDamaged = true;
  }

  /** Stores the latest picture unless this has already worked. Returns false if there was no room for it. */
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

  /**
   * If another tab has changed the drawing, takes over its picture. The steps of this tab that no stored picture shows
   * are then drawn on top of it.
   */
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
