/** Writes the parts of the pets as SVG texts, which the game moves one by one: `npx tsx tools/art/buildPets.ts`. */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { optimize } from 'svgo';
import { drawPetParts, PETS } from './pets';
import { document } from './picture';

const FILE = join(__dirname, '../../src/modules/tamagotchi/assets/petDrawings.json');

const drawings = Object.fromEntries(
  PETS.map(pet => [
    pet,
    Object.fromEntries(
      Object.entries(drawPetParts(pet)).map(([part, { art, width, height }]) => [
        part,
        optimize(document(art, width, height).replace(/ xmlns:xlink="[^"]*"/, ''), {
          multipass: true,
          floatPrecision: 2,
          plugins: ['preset-default'],
        }).data,
      ]),
    ),
  ]),
);
writeFileSync(FILE, `${JSON.stringify(drawings, null, 1)}\n`);
