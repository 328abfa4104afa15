import { readBase64, writeBase64 } from '#/platform/files';

const START = 'data:image/png;base64,';

/** What a child has made of a page: the picture that was drawn last, and its file. Pictures are data addresses. */
export class StoredDrawing {
  private latest: Promise<string>;
  private stored = '';
  private saving = Promise.resolve(true);

  constructor(private readonly file: string) {
    this.latest = readBase64(file).then(
      base64 => {
        this.stored = START + base64;
        return this.stored;
      },
      // Nothing has been drawn yet.
      () => '',
    );
  }

  /** Empty while there is none. */
  read(): Promise<string> {
    return this.latest;
  }

  write(image: string): Promise<boolean> {
    this.latest = Promise.resolve(image);
    return this.save();
  }

  /** Answers whether the latest drawing lies on the device; when it didn't, this was another try. */
  save(): Promise<boolean> {
    this.saving = this.saving.then(async () => {
      const image = await this.latest;
      if (image === this.stored) return true;
      try {
        await writeBase64(this.file, image.slice(START.length));
      } catch {
        // The disk is full.
        return false;
      }
      this.stored = image;
      return true;
    });
    return this.saving;
  }
}
