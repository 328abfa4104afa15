/** Draws the shapes of the stickers that aren't won yet, by card: `npx tsx tools/art/buildShapes.ts`. */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { optimize } from 'svgo';
import { drawMotif } from '../../art/motifs';
import { STICKER_ALBUMS } from '../../contract/stickers';
import { document } from './picture';

const PALE = '#CDBBFF';

const shapes = STICKER_ALBUMS.flatMap(({ firstCardId, stickers }) =>
  stickers.map((name, place) => {
    const art = document(drawMotif(name, { silhouette: PALE }), 100, 100);
    const { data } = optimize(art, { multipass: true, floatPrecision: 1, plugins: ['preset-default'] });
    return [firstCardId + place, data];
  }),
);
writeFileSync(
  join(__dirname, '../../src/modules/cabinet-collections/heroes/stickerShapes.json'),
  `${JSON.stringify(Object.fromEntries(shapes), null, 1)}\n`,
);
