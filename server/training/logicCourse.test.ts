import { TARGET_LESSON_IDS, type TargetLessonId } from '../../contract/targetLessons';
import { getCards } from './logicCourse';

test('only the youngest children get little scenes', () => {
  const hasScene = (targetLesson: TargetLessonId) =>
    getCards({ targetLesson, complexity: 1, number: 1 }).some(({ name }) => name === 'Little scene');
  expect(TARGET_LESSON_IDS.filter(hasScene)).toEqual([4]);
});
