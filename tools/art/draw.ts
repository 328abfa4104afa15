/**
 * Draws the app's pictures: `npx tsx tools/art/draw.ts [group ...]`. With `--sheet FOLDER` it writes one page of each
 * group there instead.
 */
import { join } from 'node:path';
import { document, type Picture, writePictures } from './picture';
import { cards, catalogue, topicLooks } from './pictures/catalogue';
import { coloring } from './pictures/coloring';
import { counting } from './pictures/counting';
import { dashboard, stripes } from './pictures/dashboard';
import { dressUp } from './pictures/dressUp';
import { flags } from './pictures/flags';
import { glade } from './pictures/glade';
import { levels } from './pictures/levels';
import { login } from './pictures/login';
import { memory } from './pictures/memory';
import { mentor } from './pictures/mentor';
import { music } from './pictures/music';
import { onboarding } from './pictures/onboarding';
import { oneLine } from './pictures/oneLine';
import { parentSettings } from './pictures/parentSettings';
import { parents } from './pictures/parents';
import { petRooms } from './pictures/petRooms';
import { petThings } from './pictures/petThings';
import { profile } from './pictures/profile';
import { rewards, stickerCards } from './pictures/rewards';
import { scenePreviews } from './pictures/scenePreviews';
import { scenes } from './pictures/scenes';
import { shared } from './pictures/shared';
import { shell } from './pictures/shell';
import { spelling } from './pictures/spelling';
import { traces } from './pictures/traces';
import { training } from './pictures/training';
import { triumph } from './pictures/triumph';
import { worlds } from './pictures/worlds';
import { writeSheet } from './sheet';

/**
 * Runs from the command line and turns groups of pictures into files. The keys of this table are
 * the words a user can type, the names printed in the log and the file names of the sheets. main
 * takes the sheet option out of the words, then handles the groups one after another, either
 * through writePictures or as one page through writeSheet.
 */
const GROUPS: Record<string, Picture[]> = {
  cards,
  catalogue,
  coloring,
  counting,
  dashboard,
  dressUp,
  flags,
  glade,
  levels,
  login,
  memory,
  mentor,
  music,
  onboarding,
  oneLine,
  parentSettings,
  parents,
  petRooms,
  petThings,
  profile,
  rewards,
  scenePreviews,
  scenes,
  shared,
  shell,
  spelling,
  stickerCards,
  stripes,
  topicLooks,
  traces,
  training,
  triumph,
  worlds,
};

async function main(): Promise<void> {
  const words = process.argv.slice(2);
  const sheetAt = words.indexOf('--sheet');
  // Splice also removes the flag and its folder from the words, so only group names remain. From
  // "memory --sheet out flags" it takes "out" and leaves memory and flags.
  const folder = sheetAt >= 0 ? words.splice(sheetAt, 2)[1] : undefined;
  // This has to come after the splice: with "--sheet out" alone the list is now empty, which means
  // all groups.
  for (const name of words.length ? words : Object.keys(GROUPS)) {
    const pictures = GROUPS[name];
    // Names are checked one by one, so the groups before a wrong name have already been written.
    if (!pictures) throw new Error(`No group is called "${name}"; there are ${Object.keys(GROUPS).join(', ')}`);
    if (folder) {
      const items = pictures.map(({ file, art, width, height }) => ({
        name: (file.split('/').at(-1) ?? '').replace(/@opt.*/, ''),
        picture: Buffer.from(document(art, width, height)),
      }));
      await writeSheet(join(folder, `${name}.png`), items, {
        cell: Number(process.env.CELL ?? 150),
        columns: Number(process.env.COLUMNS ?? 12),
        ground: process.env.GROUND ?? '#DDE9F2',
      });
    } else {
      await writePictures(pictures);
      console.log(name, pictures.length);
    }
  }
}

// Nothing catches a rejection here, so an error in any group ends the process as a failure.
void main();
