/** Puts many pictures on one page, to see whether one of them differs in style. */
import { readFileSync } from 'node:fs';
import { basename, extname } from 'node:path';
import sharp from 'sharp';

export interface SheetItem {
  name: string;
  picture: Buffer;
}

export async function writeSheet(
  path: string,
  items: SheetItem[],
  { cell = 130, columns = 12, ground = '#DDE9F2' } = {},
): Promise<void> {
  // A last row that is only partly filled still counts: 25 items in 12 columns need 3 rows.
  const rows = Math.ceil(items.length / columns);
  const layers = await Promise.all(
    items.map(async ({ name, picture }, at) => {
      // Here "at" is the item's index. With the defaults, item 13 stands in the second column of
      // the second row, at 135 and 149.
      const left = (at % columns) * cell + 5;
      const top = Math.floor(at / columns) * (cell + 14) + 5;
      // Each row has 14 more than the cell for this strip, which begins right under the space kept
      // for the picture.
      const label = `<svg xmlns="http://www.w3.org/2000/svg" width="${cell}" height="14"><text x="0" y="10" font-size="10" font-family="DejaVu Sans">${name}</text></svg>`;
      return [
        {
          input: await sharp(picture, { density: 150 })
            .resize(cell - 10, cell - 10, { fit: 'inside' })
            .png()
            .toBuffer(),
          left,
          top,
        },
        { input: Buffer.from(label), left, top: top + cell - 10 },
      ];
    }),
  );
  await sharp({ create: { width: columns * cell, height: rows * (cell + 14), channels: 4, background: ground } })
    .composite(layers.flat())
    .png()
    .toFile(path);
}

// Runs only when the file is started as a script, so importing writeSheet writes nothing. The
// first argument is the target, the rest are pictures; CELL and COLUMNS can be set in the
// environment.
if (process.argv[1]?.endsWith('sheet.ts')) {
  const [, , target, ...files] = process.argv;
  const options = { cell: Number(process.env.CELL ?? 130), columns: Number(process.env.COLUMNS ?? 12) };
  void writeSheet(
    target,
    files.map(file => ({ name: basename(file, extname(file)), picture: readFileSync(file) })),
    options,
  );
}
