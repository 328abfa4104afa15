import { TARGET_LESSON_IDS, type TargetLessonId } from '../../contract/targetLessons';
import { LESSONS } from '../puzzles/way';
import { countThreadProblems, getCards, getThreadProblems, LOGIC_THREADS } from './logicCourse';

test('only the youngest children get little scenes', () => {
  const hasScene = (targetLesson: TargetLessonId) =>
    getCards({ targetLesson, complexity: 1, number: 1 }).some(({ name }) => name === 'Little scene');
  expect(TARGET_LESSON_IDS.filter(hasScene)).toEqual([4]);
});

test.each([1, 11, LESSONS])('in lesson %i, a thread has as many problems as in every other', number => {
  const reached = { 1: number, 2: number, 3: number };
  const listed = LOGIC_THREADS.map(thread => Object.values(getThreadProblems(thread, reached)).flat().length);
  expect(listed).toEqual(LOGIC_THREADS.map(countThreadProblems));
});
