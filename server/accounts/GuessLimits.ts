import { RateLimiterMemory } from 'rate-limiter-flexible';

/** Wrong passwords are held against a caller for ten minutes. */
const limitTo = (points: number) => new RateLimiterMemory({ points, duration: 600 });

/** Too many wrong passwords came; it says when to go on. */
export class GuessingError extends Error {
  constructor(readonly waitMs: number) {
    super('Too many wrong passwords');
  }
}

/** IPv6 gives each home a whole range of addresses: its first half names the home. */
function homeOf(address: string): string {
  if (address.includes('.')) return address.replace(/^.*:/, '');
  const [start, end = ''] = address.split('::');
  const [first, last] = [start.split(':'), end.split(':')];
  const zeros = Array.from({ length: 8 - first.length - last.length }, () => '0');
  return [...first, ...zeros, ...last].slice(0, 4).join(':');
}

/**
 * Slows down guessing. A family that has forgotten its password may try a score of them; who tries account after account
 * from one place, or one account from many places, comes to an end later.
 */
export class GuessLimits {
  private readonly limits = [
    { limiter: limitTo(20), keyOf: (account: string, home: string) => `${account} ${home}` },
    { limiter: limitTo(60), keyOf: (_: string, home: string) => home },
    { limiter: limitTo(200), keyOf: (account: string) => account },
  ];

  /** Counts the guess before it is known to be wrong, or many at once would all pass. */
  async check(account: string, address: string, guess: () => Promise<boolean>): Promise<boolean> {
    const home = homeOf(address);
    for (const { limiter, keyOf } of this.limits) {
      await limiter.consume(keyOf(account, home)).catch(({ msBeforeNext }) => {
        throw new GuessingError(msBeforeNext);
      });
    }
    const isRight = await guess();
    if (isRight) await Promise.all(this.limits.map(({ limiter, keyOf }) => limiter.reward(keyOf(account, home))));
    return isRight;
  }
}
