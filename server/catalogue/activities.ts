import type { ActivityRecord } from '../../contract/course';
import { ART_TOPIC_ID, GAME_IDS, GAMES_TOPIC_ID, type GameId, TRACING_TOPIC_ID } from '../../contract/ids';
import { GRADES_BY_TARGET_LESSON, type TargetLessonId } from '../../contract/targetLessons';
import { say } from '../texts/say';
import {
  FILMS_TOPIC_ID,
  LOGIC_CATEGORIES,
  LOGIC_COURSE,
  LOGIC_PARENT_CATEGORIES,
  SIDE_THREADS,
} from '../training/courses';
import { FILMS, toVimeoId } from './films';
import { SHOWCASE, TOPICS } from './topics';

const ALL_GRADES = Object.values(GRADES_BY_TARGET_LESSON).flat();
const svg = (url: string) => ({ id: 0, url: `${url}.svg`, extension: 'svg' as const });
const topicOf = (id: number) => TOPICS.filter(topic => topic.id === id).map(({ name, weight }) => ({ name, weight }));

const LETTERS: readonly GameId[] = GAME_IDS.filter(id => id.includes('Letters:') || id.endsWith('spellWords'));
const isTracing = (id: GameId) => id.startsWith('game:trace') || id.startsWith('game:count');

/**
 * Whether a game is offered in a language. Letters are traced in the child's own language or, if the game doesn't have
 * them, in English: German, for one, has capital letters only.
 */
function speaks(id: GameId, locale: string): boolean {
  const [, , , language] = id.split(':');
  const own = id.replace(/[^:]+$/, locale);
  return !language || id === own || (language === 'en' && !(GAME_IDS as readonly string[]).includes(own));
}

const GAMES: readonly ActivityRecord[] = GAME_IDS.map(id => ({
  id,
  type: 'game',
  itemInternalId: id,
  topicId: id === 'game:art' ? ART_TOPIC_ID : isTracing(id) ? TRACING_TOPIC_ID : GAMES_TOPIC_ID,
  showcaseTopicId: id === 'game:art' ? SHOWCASE.art : isTracing(id) ? SHOWCASE.letters : SHOWCASE.play,
  name: '',
  // Letters are for those who begin to read.
  grades: LETTERS.includes(id) ? [10, 6, 1, 2] : ALL_GRADES,
  goals: [],
  isQuiz: false,
}));

/** The id is also the name under which the time spent in the course is counted. */
const COURSES: readonly ActivityRecord[] = SIDE_THREADS.map(thread => {
  const view = { dashboardImage: svg(thread.picture), dashboardColor: thread.color };
  return {
    id: `course:${thread.id}`,
    type: 'course',
    itemInternalId: thread.id,
    topicId: thread.topicId,
    showcaseTopicId: thread.showcaseTopicId,
    name: thread.name,
    grades: [...GRADES_BY_TARGET_LESSON[thread.targetLesson]],
    goals: [],
    isQuiz: thread.isQuiz,
    preview: svg(thread.picture),
    view: { ...view, appDashboardImage: svg(thread.picture) },
    item: { id: thread.id, topics: topicOf(thread.topicId), view },
  };
});

const FILM_ACTIVITIES: readonly ActivityRecord[] = FILMS.map(film => {
  const media = { youtubeId: '', vimeoId: toVimeoId(film) };
  const picture = svg(`/media/films/${film.id}`);
  return {
    id: film.id,
    type: 'video',
    itemInternalId: film.id,
    topicId: FILMS_TOPIC_ID,
    showcaseTopicId: SHOWCASE.films,
    name: film.name,
    grades: ALL_GRADES,
    goals: [],
    isQuiz: false,
    preview: picture,
    view: { dashboardImage: picture, dashboardColor: '#6FBAFF' },
    item: { id: film.id, ...media },
    ...media,
  };
});

/** Games and courses, unless other types are asked for. The dashboard loads the films by themselves and adds them. */
export function getSideActivities(types: string[], locale: string): ActivityRecord[] {
  const games = GAMES.filter(({ id }) => speaks(id as GameId, locale));
  const wanted = types.length ? types : ['game', 'course'];
  return [...games, ...COURSES, ...FILM_ACTIVITIES].filter(({ type }) => wanted.includes(type));
}

const AGES: Record<TargetLessonId, string> = { 1: 'Age 7–8', 2: 'Age 9+', 3: 'Age 9+', 4: 'Age 4–5', 5: 'Age 6' };

/** Adds the age below a name. Parents see the courses of all ages in one list, where several have the same name. */
export const addAge = (name: string, targetLesson: TargetLessonId, locale: string): string =>
  `${name}\n${say(locale, AGES[targetLesson])}`;

export function nameWithAge(activity: ActivityRecord, locale: string): ActivityRecord {
  const thread = activity.type === 'course' && SIDE_THREADS.find(({ id }) => id === activity.itemInternalId);
  return thread ? { ...activity, name: addAge(activity.name, thread.targetLesson, locale) } : activity;
}

/** The logic course of one age, for the list in which parents switch parts of it off: categories and their threads. */
export function getLogicActivities(targetLesson: TargetLessonId): ActivityRecord[] {
  const entry = (
    type: 'category' | 'thread',
    id: number,
    name: string,
    item: Omit<NonNullable<ActivityRecord['item']>, 'id'>,
  ): ActivityRecord => ({
    id: `${type}:${id}`,
    type,
    itemInternalId: id,
    topicId: 1,
    showcaseTopicId: null,
    name,
    grades: [...GRADES_BY_TARGET_LESSON[targetLesson]],
    goals: [],
    isQuiz: false,
    item: { id, ...item },
  });
  return [
    ...LOGIC_PARENT_CATEGORIES.map(({ id, name, weight }) => entry('category', id, name, { categoryId: null, weight })),
    ...LOGIC_CATEGORIES.map(({ id, parentId, name, weight }) =>
      entry('category', id, name, { categoryId: parentId, weight }),
    ),
    ...LOGIC_COURSE.filter(thread => thread.targetLesson === targetLesson).map(({ id, name, category, picture }) =>
      entry('thread', id, name, { categoryId: category!.id, weight: 0, preview: svg(picture) }),
    ),
  ];
}
