import { COMPLEXITY_IDS } from '../../contract/targetLessons';
import type { Accounts } from '../accounts/Accounts';
import type { Clock } from '../Clock';
import { dayIn } from '../dates';
import type { Database } from '../storage/openDatabase';
import type { Card, Lesson, Reached } from './logicCourse';

/** The course that an answer belongs to: '' is the logic course. Each stores its own answers. */
export type Tenant = '' | 'side-courses' | 'events';

export interface Attempt {
  tenant: Tenant;
  threadId: number;
  problemId: number;
  isCorrect: boolean;
  /** The child asked to see the answer: it counts as solved and earns nothing. */
  isGivenUp: boolean;
  /** A quiz takes only one answer to each question, right or wrong. Only a right one solves it. */
  isQuiz: boolean;
}

export interface JudgedAttempt {
  id: number;
  attemptNumber: number;
  /** The child can't try again now. */
  isFinal: boolean;
  mistakes: number;
  stars: number;
  /** This answer solved the problem, and none had before. */
  isNewlySolved: boolean;
}

export interface FinalPassing {
  id: number;
  problemId: number;
  threadId: number;
  mistakes: number;
  stars: number;
  finishedAt: number;
  /** 1 while the child can solve the problem a second time, 0 after that. */
  retriesAvailable: number;
}

/** Stars for a problem solved with this many mistakes. */
const STARS = [10, 5, 3];
const starsFor = (mistakes: number) => STARS[Math.min(mistakes, STARS.length - 1)];
/** Stars for the last card of a lesson. */
export const LESSON_STARS = 20;
/**
 * How many of the latest solved cards are listed with every answer (`solvedHere`). Only if more answers than this got
 * lost on their way would the device miss a card.
 */
const LATEST_CARDS = 9;

const FINAL_COLUMNS = `id, problem_id AS problemId, thread_id AS threadId, mistakes, stars, finished_at AS finishedAt,
  NOT EXISTS (SELECT 1 FROM passings AS later WHERE later.user_id = passings.user_id AND later.tenant = passings.tenant
   AND later.problem_id = passings.problem_id AND later.is_correct = 1 AND later.id > passings.id
  ) AS retriesAvailable`;

/** What each child has answered, and how far it got. */
export class Progress {
  constructor(
    private readonly database: Database,
    private readonly clock: Clock,
    private readonly accounts: Accounts,
  ) {
    accounts.onProgressReset.push(userId => {
      for (const table of ['passings', 'lessons', 'finished_cards', 'watched_clips']) {
        database.prepare(`DELETE FROM ${table} WHERE user_id = ?`).run(userId);
      }
    });
  }

  /** Stores a judged answer and pays its stars. A problem pays once, however often its course is begun anew. */
  add(userId: number, attempt: Attempt, finishedAt = this.clock.now()): JudgedAttempt {
    const { tenant, threadId, problemId, isCorrect, isGivenUp, isQuiz } = attempt;
    const before = this.database
      .prepare<[number, string, number], { count: number; wrong: number; finals: number; pastFinals: number }>(
        `SELECT count(*) FILTER (WHERE is_past = 0) AS count,
           count(*) FILTER (WHERE is_past = 0 AND is_correct = 0) AS wrong,
           count(*) FILTER (WHERE is_past = 0 AND is_final = 1) AS finals,
           count(*) FILTER (WHERE is_past = 1 AND is_final = 1) AS pastFinals
         FROM passings WHERE user_id = ? AND tenant = ? AND problem_id = ?`,
      )
      .get(userId, tenant, problemId)!;
    const isSolved = isCorrect || isGivenUp;
    const isFirstSolution = isSolved && !before.finals;
    const isNewlySolved = isFirstSolution && !before.pastFinals;
    const mistakes = before.wrong + (isCorrect ? 0 : 1);
    const stars = isNewlySolved && isCorrect && !isGivenUp ? starsFor(mistakes) : 0;
    // An answer that pays stars also counts towards the cup of its month.
    const cupMonth = stars ? dayIn(this.accounts.getUser(userId).profile.timezone, finishedAt).slice(0, 7) : null;
    const row = this.database
      .prepare(
        `INSERT INTO passings
         (user_id, tenant, thread_id, problem_id, is_correct, is_final, mistakes, stars, finished_at, cup_month)
         VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?)`,
      )
      .run(
        userId,
        tenant,
        threadId,
        problemId,
        Number(isCorrect),
        Number(isFirstSolution),
        mistakes,
        stars,
        finishedAt,
        cupMonth,
      );
    if (isNewlySolved) this.accounts.add(userId, { stars, starsOnBalance: stars, completedProblems: 1 });
    return {
      id: Number(row.lastInsertRowid),
      attemptNumber: before.count + 1,
      isFinal: isSolved || isQuiz,
      mistakes,
      stars,
      isNewlySolved,
    };
  }

  /** The answer that first solved a problem. */
  getFinal(userId: number, tenant: Tenant, problemId: number): FinalPassing | null {
    return (
      this.database
        .prepare<[number, string, number], FinalPassing>(
          `SELECT ${FINAL_COLUMNS} FROM passings WHERE user_id = ? AND tenant = ? AND problem_id = ? AND is_final = 1
           ORDER BY id LIMIT 1`,
        )
        .get(userId, tenant, problemId) ?? null
    );
  }

  /** The answers that solved a problem of the course, since the child last began it. */
  getFinalsOfThread(userId: number, tenant: Tenant, threadId: number): FinalPassing[] {
    return this.database
      .prepare<[number, string, number], FinalPassing>(
        `SELECT ${FINAL_COLUMNS} FROM passings
         WHERE user_id = ? AND tenant = ? AND is_final = 1 AND is_past = 0 AND thread_id = ? ORDER BY id`,
      )
      .all(userId, tenant, threadId);
  }

  getFinalsBetween(userId: number, tenant: Tenant, from: number, to: number): FinalPassing[] {
    return this.database
      .prepare<[number, string, number, number], FinalPassing>(
        `SELECT ${FINAL_COLUMNS} FROM passings
         WHERE user_id = ? AND tenant = ? AND is_final = 1 AND finished_at BETWEEN ? AND ? ORDER BY id`,
      )
      .all(userId, tenant, from, to);
  }

  /** The number of solved problems by thread: since the child last began it, or ever. */
  countFinals(userId: number, tenant: Tenant, since: 'begun' | 'ever' = 'begun'): Map<number, number> {
    const rows = this.database
      .prepare<[number, string, number], { threadId: number; count: number }>(
        `SELECT thread_id AS threadId, count(DISTINCT problem_id) AS count FROM passings
         WHERE user_id = ? AND tenant = ? AND is_final = 1 AND is_past <= ? GROUP BY thread_id`,
      )
      .all(userId, tenant, Number(since === 'ever'));
    return new Map(rows.map(row => [row.threadId, row.count]));
  }

  /** Answers and right answers by problem, since the course was last begun. */
  countAnswers(
    userId: number,
    tenant: Tenant,
    threadId: number,
  ): Record<string, { count: number; correctCount: number }> {
    const rows = this.database
      .prepare<[number, string, number], { problemId: number; count: number; correctCount: number }>(
        `SELECT problem_id AS problemId, count(*) AS count, sum(is_correct) AS correctCount FROM passings
         WHERE user_id = ? AND tenant = ? AND thread_id = ? AND is_past = 0 GROUP BY problem_id`,
      )
      .all(userId, tenant, threadId);
    return Object.fromEntries(rows.map(({ problemId, count, correctCount }) => [problemId, { count, correctCount }]));
  }

  /** The child begins the course again: its answers are kept, but its progress counts without them. */
  beginAnew(userId: number, tenant: Tenant, threadId: number): void {
    this.database
      .prepare('UPDATE passings SET is_past = 1 WHERE user_id = ? AND tenant = ? AND thread_id = ? AND is_past = 0')
      .run(userId, tenant, threadId);
  }

  getReached(userId: number, targetLesson: number): Reached {
    const find = this.database.prepare<[number, number, number], { number: number }>(
      'SELECT number FROM lessons WHERE user_id = ? AND target_lesson = ? AND complexity = ?',
    );
    const [easy, hard, expert] = COMPLEXITY_IDS.map(
      complexity => find.get(userId, targetLesson, complexity)?.number ?? 1,
    );
    return { 1: easy, 2: hard, 3: expert };
  }

  getFinishedCards(userId: number, { targetLesson, complexity, number }: Lesson): Set<number> {
    const rows = this.database
      .prepare<[number, number, number, number], { card: number }>(
        `SELECT card FROM finished_cards
         WHERE user_id = ? AND target_lesson = ? AND complexity = ? AND lesson = ?`,
      )
      .all(userId, targetLesson, complexity, number);
    return new Set(rows.map(row => row.card));
  }

  /** Counts the finished cards of all lessons of a complexity. */
  countFinishedCards(userId: number, targetLesson: number, complexity: number): number {
    return this.database
      .prepare<[number, number, number], { count: number }>(
        'SELECT count(*) AS count FROM finished_cards WHERE user_id = ? AND target_lesson = ? AND complexity = ?',
      )
      .get(userId, targetLesson, complexity)!.count;
  }

  /** When the child finished this many cards of a complexity; 0 if that was before the moments were kept. */
  findCardMoment(userId: number, targetLesson: number, complexity: number, count: number): number {
    const moment = this.database
      .prepare<[number, number, number, number], number>(
        `SELECT finished_at FROM finished_cards WHERE user_id = ? AND target_lesson = ? AND complexity = ?
         ORDER BY finished_at LIMIT 1 OFFSET ?`,
      )
      .pluck()
      .get(userId, targetLesson, complexity, count - 1);
    return moment ?? 0;
  }

  /** When the child finished the last problem of a course for the first time. */
  findThreadMoment(userId: number, tenant: Tenant, threadId: number): number {
    return this.database
      .prepare<[number, string, number], number>(
        `SELECT max(first) FROM (
           SELECT min(finished_at) AS first FROM passings
           WHERE user_id = ? AND tenant = ? AND thread_id = ? AND is_final = 1 GROUP BY problem_id
         )`,
      )
      .pluck()
      .get(userId, tenant, threadId)!;
  }

  /**
   * Stores that a card is finished, and returns the stars that it pays besides those of its puzzles. If it was finished
   * before, this pays nothing and returns `null`.
   */
  finishCard(userId: number, lesson: Lesson, card: Card, sessionId = 0): { stars: number } | null {
    const { targetLesson, complexity, number } = lesson;
    // Each card gets a later `finished_at` than all before it, even if the computer's clock was put back: the app tells
    // by it which cards are new.
    const added = this.database
      .prepare(
        `INSERT OR IGNORE INTO finished_cards
         SELECT ?, ?, ?, ?, ?, ?, max(?, 1 + coalesce(max(finished_at), 0)) FROM finished_cards WHERE user_id = ?`,
      )
      .run(userId, targetLesson, complexity, number, card.number, sessionId, this.clock.now(), userId).changes;
    if (!added) return null;
    const stars = card.blockId ? LESSON_STARS : 0;
    this.accounts.add(userId, { completedChapters: 1, stars, starsOnBalance: stars });
    return { stars };
  }

  /** When the child's latest cards were finished on the device with this session, the newest first. */
  getSolvedHere(userId: number, sessionId: number): number[] {
    return this.database
      .prepare<[number, number, number], number>(
        'SELECT finished_at FROM finished_cards WHERE user_id = ? AND session_id = ? ORDER BY finished_at DESC LIMIT ?',
      )
      .pluck()
      .all(userId, sessionId, LATEST_CARDS);
  }

  isCardSolved(userId: number, card: Card): boolean {
    return card.problemIds.every(problemId => this.getFinal(userId, '', problemId));
  }

  startNextLesson(userId: number, { targetLesson, complexity, number }: Lesson): void {
    this.database
      .prepare('INSERT OR REPLACE INTO lessons VALUES (?, ?, ?, ?)')
      .run(userId, targetLesson, complexity, number + 1);
  }
}
