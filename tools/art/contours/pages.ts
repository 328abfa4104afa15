import { FARM } from './farm';
import { FOREST } from './forest';
import { FRIENDS } from './friends';
import { HALLOWEEN } from './halloween';
import { SAVANNA } from './savanna';
import { SEA } from './sea';
import { TALES } from './tales';
import { TREATS } from './treats';
import { VEHICLES } from './vehicles';

/**
 * The pages of the colouring book by their numbers, under which children's drawings are kept. 78 to 80 come at
 * Halloween only.
 */
export const PAGES: Record<number, string> = {
  ...FARM,
  ...FOREST,
  ...FRIENDS,
  ...HALLOWEEN,
  ...SAVANNA,
  ...SEA,
  ...TALES,
  ...TREATS,
  ...VEHICLES,
};
