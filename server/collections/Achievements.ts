import type { AchievementRecord } from '../../contract/collection';
import type { Accounts } from '../accounts/Accounts';
import type { Notifications } from '../notifications/Notifications';
import type { Database } from '../storage/openDatabase';
import { say } from '../texts/say';
import type { Stickers } from './Stickers';

/** Achievements that count the same thing. Each step asks for a higher amount. */
interface Chain {
  name: string;
  sign: string;
  steps: [amount: number, title: string][];
  description: string;
}

const CHAINS: Chain[] = [
  {
    name: 'puzzles',
    sign: 'puzzle',
    steps: [
      [1, 'First step'],
      [10, 'Curious mind'],
      [50, 'Bright mind'],
      [200, 'Puzzle master'],
      [1000, 'Puzzle legend'],
    ],
    description: 'Solved puzzles: {amount}',
  },
  {
    name: 'cards',
    sign: 'rocket',
    steps: [
      [9, 'Lift-off'],
      [45, 'Round the world'],
      [180, 'To the moon'],
    ],
    description: 'Finished cards: {amount}',
  },
  {
    name: 'stars',
    sign: 'star',
    steps: [
      [100, 'Star catcher'],
      [1000, 'Star collector'],
      [5000, 'Star rain'],
    ],
    description: 'Earned stars: {amount}',
  },
  {
    name: 'stickers',
    sign: 'present',
    steps: [
      [1, 'First sticker'],
      [10, 'Collector'],
      [50, 'Full album'],
    ],
    description: 'Opened stickers: {amount}',
  },
];

/** A child's achievements. They are computed from its counters: only which of them the child has seen is stored. */
export class Achievements {
  constructor(
    private readonly database: Database,
    private readonly accounts: Accounts,
    private readonly stickers: Stickers,
    private readonly notifications: Notifications,
  ) {}

  getAll(userId: number, locale = 'en'): AchievementRecord[] {
    const { stars, completedProblems, completedChapters } = this.accounts.getUser(userId);
    const amounts: Record<string, number> = {
      puzzles: completedProblems,
      cards: completedChapters,
      stars,
      stickers: this.stickers.countOpened(userId),
    };
    return CHAINS.flatMap(({ name, sign, steps, description }, chain) =>
      steps.map(([amount, title], step) => ({
        id: (chain + 1) * 100 + step + 1,
        title: say(locale, title),
        description: say(locale, description, amount),
        image: `/media/achievements/${sign}-${step + 1}.svg`,
        completed: amounts[name] >= amount,
        currentAmount: Math.min(amounts[name], amount),
        totalAmount: amount,
        chainName: name,
        chainWeight: step + 1,
        weight: chain + 1,
      })),
    );
  }

  look(userId: number, id: number): void {
    this.database.prepare('INSERT OR IGNORE INTO seen_achievements VALUES (?, ?)').run(userId, id);
  }

  /** Tells the child's devices what it earned and has not looked at yet. */
  announce(userId: number): void {
    const seen = this.database
      .prepare<[number], { id: number }>('SELECT achievement_id AS id FROM seen_achievements WHERE user_id = ?')
      .all(userId)
      .map(row => row.id);
    const newAchievements = this.getAll(userId).filter(({ id, completed }) => completed && !seen.includes(id));
    if (newAchievements.length) this.notifications.push(userId, 'updateAchievements', { newAchievements });
  }
}
