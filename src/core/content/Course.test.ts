import { Course } from './Course';
import { Topic } from './Topic';

test.each([
  [{ completed: 3, total: 7 }, 42, false],
  [{ completed: 0, total: 0 }, 0, true],
  [{ total: 4 }, 0, false],
])('progress %j', (progress, percent, isCompleted) => {
  const course = new Course({ id: 'a' });
  course.setProgress(progress);
  course.setProgress(undefined);
  expect(course).toMatchObject({ progress, progressPercent: percent, isCompleted });
});

test('the id of an item is that of its content, and the id of the activity stays beside it', () => {
  const course = new Course({ id: 700, itemInternalId: 12 });
  course.id = 5;
  expect([course.id, course._id]).toEqual([12, 700]);
});

test('is offered to the age levels of its grades', () => {
  const topic = new Topic({ id: 1 });
  expect(topic.isAvailableForTLAndGoal(5)).toBe(false);
  topic.setCourses([new Course({ grades: [10] }), new Course({ grades: [6] })]);
  expect([1, 2, 4, 5].filter(level => topic.isAvailableForTLAndGoal(level))).toEqual([4, 5]);
});
