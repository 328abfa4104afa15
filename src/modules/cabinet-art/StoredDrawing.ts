import { readBase64, writeBase64 } from '#/platform/files';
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
  private latest: Promise<Version>;
  private stored = '';
  private saving = Promise.resolve(true);

  constructor(
    private readonly file: string,
    private readonly steps: LatestSteps,
  ) {
    this.latest = this.load();
  }

  private async load(): Promise<Version> {
    await this.steps.load();
    try {
      this.stored = START + (await readBase64(this.file));
    } catch {
      // Nothing has been drawn yet.
    }
    return { image: this.stored, place: 0 };
  }

  /** The latest picture with the steps that it doesn't show yet. */
  async read(): Promise<{ image: string; steps: DrawStep[] }> {
    const { image, place } = await this.latest;
    return { image, steps: this.steps.from(place) };
  }

  /** Takes a picture that shows all steps but some of the latest. */
  write(image: string, later: number): Promise<boolean> {
    this.latest = Promise.resolve({ image, place: this.steps.end - later });
    return this.save();
  }

  /** Answers whether the latest picture lies on the device; when it didn't, this was another try. */
  save(): Promise<boolean> {
    this.saving = this.saving.then(async () => {
      const { image, place } = await this.latest;
      if (image !== this.stored) {
        try {
          await writeBase64(this.file, image.slice(START.length));
        } catch {
          // The disk is full.
          return false;
        }
        this.stored = image;
      }
      this.steps.forget(place);
      return true;
    });
    return this.saving;
  }
}
