import { TARGET_LESSON_IDS } from '../../contract/targetLessons';
import { getCards } from './logicCourse';

test('little scenes wait for the youngest only', () => {
  const findScenes = (withScenes: boolean) =>
    TARGET_LESSON_IDS.filter(targetLesson => {
      const cards = getCards({ targetLesson, complexity: 1, number: 1 }, { banned: new Set(), withScenes });
      return cards.some(({ name }) => name === 'Little scene');
    });
  expect(findScenes(true)).toEqual([4]);
  expect(findScenes(false)).toEqual([]);
});
