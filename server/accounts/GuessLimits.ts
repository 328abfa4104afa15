import { RateLimiterMemory } from 'rate-limiter-flexible';

/** Allows this many wrong passwords within ten minutes. */
const limitTo = (points: number) => new RateLimiterMemory({ points, duration: 600 });

/** How many passwords of one home may wait to be checked. They are checked one by one, and other families wait, too. */
const MOST_WAITING = 5;

/** There were too many wrong passwords. The next one may come after `waitMs`. */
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
 * Slows down those who guess passwords. Three limits count wrong ones: for one account from one home (low, but enough
 * for a family that has forgotten its password), for all accounts from one home, and for one account from everywhere.
 */
export class GuessLimits {
  private readonly waiting = new Map<string, number>();
  private readonly limits = [
    { limiter: limitTo(20), keyOf: (account: string, home: string) => `${account} ${home}` },
    { limiter: limitTo(60), keyOf: (_: string, home: string) => home },
    { limiter: limitTo(200), keyOf: (account: string) => account },
  ];

  async check(account: string, address: string, guess: () => Promise<boolean>): Promise<boolean> {
    const home = homeOf(address);
    const others = this.waiting.get(home) ?? 0;
    if (others >= MOST_WAITING) throw new GuessingError(1000);
    this.waiting.set(home, others + 1);
    try {
      return await this.count(account, home, guess);
    } finally {
      const left = this.waiting.get(home)! - 1;
      if (left) this.waiting.set(home, left);
      else this.waiting.delete(home);
    }
  }

  /** Counts the guess before it is known to be wrong, or those that come together would all pass. */
  private async count(account: string, home: string, guess: () => Promise<boolean>): Promise<boolean> {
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
