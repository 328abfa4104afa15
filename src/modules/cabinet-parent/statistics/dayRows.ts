import type { Thread } from '#/core/content/Thread';
import type { DayPassingRecord } from '#contract/problem';

type DurationStats = Record<string, number> | null | undefined;

/** Older apps booked the English letters without their language. */
const ENGLISH = ['game:trace:capitalLetters', 'game:trace:smallLetters'];

/** The games of a day with their seconds. */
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

/** The side courses that the day's puzzles belong to, each once, with what the app knows of them. */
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
