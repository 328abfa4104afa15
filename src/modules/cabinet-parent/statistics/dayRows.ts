import type { Thread } from '#/core/content/Thread';
import type { DayPassingRecord } from '#contract/problem';

type DurationStats = Record<string, number> | null | undefined;

/** Older apps reported the English letters under an id without a language. */
const ENGLISH = ['game:trace:capitalLetters', 'game:trace:smallLetters'];

/** The games that were played on a day, with their seconds. */
export function getGamesOfDay(durationStats: DurationStats): { id: string; seconds: number }[] {
  return Object.entries(durationStats ?? {})
    .filter(([activity]) => activity.startsWith('game'))
    .map(([activity, seconds]) => ({ id: ENGLISH.includes(activity) ? `${activity}:en` : activity, seconds }));
}

export interface CourseOfDay {
  id: number;
  name: string;
  topicId: number;
  view?: Thread['view'];
  /** Seconds. */
  timeSpent?: number;
}

/** The side courses to which the day's puzzles belong, each once, with its name, picture and time. */
export function getCoursesOfDay(
  passings: readonly DayPassingRecord[],
  threads: readonly Thread[],
  durationStats: DurationStats,
): CourseOfDay[] {
  const courses = new Map<number, CourseOfDay>();
  for (const { problem } of passings) {
    const thread = problem.threads?.[0];
    if (!thread || courses.has(thread.id)) continue;
    const known = threads.find(({ id }) => id === thread.id);
    courses.set(thread.id, {
      ...thread,
      view: known?.view,
      timeSpent: known && durationStats?.[`course:${thread.id}`],
    });
  }
  return [...courses.values()];
}
