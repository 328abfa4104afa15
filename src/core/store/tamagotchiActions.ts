import { SET_TAMAGOTCHI_STATS } from './actionTypes';
import type { TamagotchiStats } from './records';

/** Without stats no pet is being played. */
export const setStats = (stats: TamagotchiStats | null) => ({ type: SET_TAMAGOTCHI_STATS, stats }) as const;
