import { i18n } from '#/core/language/i18n';
import { PassingApi } from '#/core/training/PassingApi';
import { ThreadApi } from '#/core/training/ThreadApi';
import { SIDE_COURSES } from '#/core/training/trainingPath';

const ENGLISH_LETTERS = ['game:trace:capitalLetters:en', 'game:trace:smallLetters:en'];
/** With more puzzles than this solved at the first try, the summary counts only these. */
const PRAISED_FIRST_TRIES = 5;

/** A sentence for the parent on what took most of the child's time today. Empty when it is nothing worth telling. */
export async function getDaySummary(durationStats: Record<string, number> | null, today: string): Promise<string> {
  const [content, seconds] = findLongest(durationStats ?? {});
  const minutes = toMinutes(seconds);
  if (content === 'game') {
    const letters = ENGLISH_LETTERS.reduce((sum, activity) => sum + (durationStats?.[activity] ?? 0), 0);
    return letters > seconds / 2
      ? i18n.t('cabinet:TimeLimitBlockScreen.learnEnglish', { count: toMinutes(letters) })
      : i18n.t('cabinet:TimeLimitBlockScreen.games', { count: minutes });
  }
  return content ? getCourseSummary(Number(/\d+/.exec(content) ?? 0), today, minutes) : '';
}

/** Whole minutes, as everywhere in the parents' numbers, where less than one is told in seconds. */
const toMinutes = (seconds: number) => Math.max(1, Math.floor(seconds / 60));

/** What took longest: all games together ("game"), the logic course ("logic") or a side course ("course:15"). */
function findLongest(durationStats: Record<string, number>): [content: string, seconds: number] {
  const sums: Record<string, number> = {};
  for (const [activity, seconds] of Object.entries(durationStats)) {
    const content = /game|logic|course:\d+/.exec(activity)?.[0];
    if (content) sums[content] = (sums[content] ?? 0) + seconds;
  }
  return Object.entries(sums).reduce((best, next) => (next[1] > best[1] ? next : best), ['', 0]);
}

/** For the logic course, which has no thread of its own, `threadId` is 0. */
async function getCourseSummary(threadId: number, today: string, minutes: number): Promise<string> {
  const day = { from: today, to: today };
  const [course, passings] = threadId
    ? await Promise.all([
        ThreadApi.show(threadId, {}, SIDE_COURSES).then(({ name }) => name),
        PassingApi.stats({ ...day, withThreads: true }, SIDE_COURSES).then(({ data }) =>
          data.filter(passing => passing.threadId === threadId),
        ),
      ])
    : [i18n.t('cabinet:TimeLimitBlockScreen.logic'), (await PassingApi.stats(day)).data];
  const firstTries = passings.filter(({ amountOfMistakes }) => amountOfMistakes === 0).length;
  if (firstTries > PRAISED_FIRST_TRIES) {
    return i18n.t('cabinet:TimeLimitBlockScreen.courseCorrectAnswers', { count: firstTries, course });
  }
  if (passings.length > 0) {
    return i18n.t('cabinet:TimeLimitBlockScreen.courseAnswers', { count: passings.length, course });
  }
  return i18n.t('cabinet:TimeLimitBlockScreen.course', { count: minutes, course });
}
