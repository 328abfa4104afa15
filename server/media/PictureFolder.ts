import { mkdirSync, readdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { hasRoomFor } from '../storage/hasRoomFor';

const LIMIT = 200 * 2 ** 20;

/** Stores pictures that take a while to draw, up to a limit of bytes. The oldest make room for new ones. */
export class PictureFolder {
  /** The bytes of each stored picture by its name, oldest first. */
  private sizes: Map<string, number> | undefined;
  /** Pictures that are being drawn. Whoever asks for one meanwhile gets the same. */
  private readonly drawing = new Map<string, Promise<Buffer>>();

  constructor(
    private readonly folder: string,
    private readonly limit = LIMIT,
  ) {}

  async get(name: string, draw: () => Promise<Buffer>): Promise<Buffer> {
    try {
      return readFileSync(join(this.folder, name));
    } catch {
      // Not drawn yet.
    }
    let drawing = this.drawing.get(name);
    if (!drawing) {
      drawing = this.drawAndKeep(name, draw).finally(() => this.drawing.delete(name));
      this.drawing.set(name, drawing);
    }
    return drawing;
  }

  private async drawAndKeep(name: string, draw: () => Promise<Buffer>): Promise<Buffer> {
    const picture = await draw();
    try {
      this.keep(name, picture);
    } catch {
      // A picture that can't be stored is sent all the same, and drawn again next time.
    }
    return picture;
  }

  private keep(name: string, picture: Buffer): void {
    this.sizes ??= this.readSizes();
    if (!hasRoomFor(picture.length, this.folder)) return;
    const part = join(this.folder, 'unfinished');
    writeFileSync(part, picture);
    renameSync(part, join(this.folder, name));
    this.sizes.set(name, picture.length);

    let total = 0;
    for (const size of this.sizes.values()) total += size;
    for (const [oldest, size] of this.sizes) {
      if (total <= this.limit) break;
      rmSync(join(this.folder, oldest), { force: true });
      this.sizes.delete(oldest);
      total -= size;
    }
  }

  private readSizes(): Map<string, number> {
    mkdirSync(this.folder, { recursive: true });
    const files = readdirSync(this.folder).map(name => ({ name, ...statSync(join(this.folder, name)) }));
    return new Map(files.sort((a, b) => a.mtimeMs - b.mtimeMs).map(({ name, size }) => [name, size]));
  }
}
