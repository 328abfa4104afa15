import { SET_TAMAGOTCHI_STATS } from './actionTypes';
import type { PetKey, TamagotchiStats } from './records';

/** Without stats no pet is being played; without an animal it is the same one as before. */
export const setStats = (stats: TamagotchiStats | null, animal?: PetKey) =>
  ({ type: SET_TAMAGOTCHI_STATS, stats, animal }) as const;
