import { Course } from '#/core/content/Course';
import { Topic } from '#/core/content/Topic';
import { ActivityProgressService } from '#/core/launchers/ActivityProgressService';
import { appStore } from '#/core/store/appStore';
import { setTopics } from '#/core/store/courseActions';
import { orderCourses } from './orderCourses';

test('films lead, then what was played last, then the new, the finished last', () => {
  const make = (type: string, itemInternalId: number | string, progressPercent?: number) =>
    Object.assign(new Course({ type, itemInternalId }), { progressPercent });
  const courses = [
    make('course', 1, 100),
    make('game', 'game:music'),
    make('course', 2, 40),
    make('thread', 3),
    make('game', 'game:memory'),
    // This film has the same id as a course, and is listed twice.
    make('video', 2),
    make('video', 2),
  ];
  appStore.dispatch(setTopics([Object.assign(new Topic({}), { courses })]));
  ActivityProgressService.progress = { 'game:music': 1000, 'game:memory': 2000 };
  expect(orderCourses(courses).map(({ type, id }) => `${type} ${id}`)).toEqual([
    'video 2',
    'game game:memory',
    'game game:music',
    'course 2',
    'course 1',
  ]);
});
