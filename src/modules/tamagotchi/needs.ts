import type { TamagotchiStats } from '#/core/store/records';

/** In the order in which they are shown. */
export const NEEDS = ['food', 'purity', 'education', 'sleep'] as const;
export type Need = (typeof NEEDS)[number];

export const FULL = 100;

/** What a pet starts with: a little less than content, so that there is something to do. */
const START = 49;

/** Milliseconds in which a need falls by one while the pet is open. */
const FALLS_EVERY = { food: 24_000, purity: 36_000, sleep: 72_000 };
/** How often the needs are looked at: each interval above is a multiple of it. */
export const BEAT = 12_000;

/** The same while the pet is closed. It's ten times slower, so that the child doesn't find a sad pet in the morning. */
const FALLS_EVERY_WHILE_AWAY = { food: 240_000, purity: 360_000, sleep: 720_000 };

/** The needs of a pet that is opened now. A clock that was set back counts as time away, too. */
export function welcomeBack(saved: TamagotchiStats | undefined, now: number): TamagotchiStats {
  const away = saved?.lastAccrual ? Math.abs(now - saved.lastAccrual) : 0;
  const isSleeping = saved?.isSleeping ?? false;
  const steps = (need: keyof typeof FALLS_EVERY) => Math.floor(away / FALLS_EVERY_WHILE_AWAY[need]);
  const sleep = saved?.sleep ?? START;
  return {
    food: Math.max(0, (saved?.food ?? START) - steps('food')),
    purity: Math.max(0, (saved?.purity ?? START) - steps('purity')),
    sleep: isSleeping ? Math.min(FULL, sleep + steps('sleep')) : Math.max(0, sleep - steps('sleep')),
    education: saved?.education || null,
    isSleeping,
    lastAccrual: now,
  };
}

/** The needs after the beat that ends `elapsed` milliseconds after the opening; the same record when none fell. */
export function letTimePass(stats: TamagotchiStats, elapsed: number): TamagotchiStats {
  const fallen = (Object.keys(FALLS_EVERY) as (keyof typeof FALLS_EVERY)[]).filter(
    need => stats[need] > 0 && elapsed % FALLS_EVERY[need] === 0,
  );
  if (fallen.length === 0) return stats;
  return { ...stats, ...Object.fromEntries(fallen.map(need => [need, stats[need] - 1])) };
}

export type NeedPoints = 4 | 6 | 8;

export function getNeedPoints(value: number | null): NeedPoints {
  if (value === null || value <= 0) return 4;
  return value < 50 ? 6 : 8;
}

/** How well a pet is, from 1 (glowing) to 4 (longing for company). */
export function getHeartLevel(stats: TamagotchiStats): 1 | 2 | 3 | 4 {
  const sum = NEEDS.reduce((points, need) => points + getNeedPoints(stats[need]), 0);
  if (sum >= 28) return 1;
  if (sum >= 24) return 2;
  return sum >= 18 ? 3 : 4;
}

const WISHES = ['food', 'purity', 'sleep'] as const;
export type Wish = (typeof WISHES)[number];

/** What the pet wishes for: something whose need is at 0. It keeps its last wish until that is met. */
export function findWish(stats: TamagotchiStats, last?: Wish): Wish | undefined {
  if (last && stats[last] === 0) return last;
  // A pet that hasn't learned anything yet doesn't wish to sleep.
  return WISHES.find(need => stats[need] === 0 && (need !== 'sleep' || stats.education));
}
