import type { Course } from '#/core/content/Course';
import { deviceEvents } from '#/core/deviceEvents';
import { appStore } from '#/core/store/appStore';
import { setCourseProgress } from '#/core/store/courseActions';
import { findCourse } from '#/core/store/selectors';
import { CourseApi } from './CourseApi';
import { SIDE_COURSES } from './trainingPath';

/** Forgets the child's answers in a side course. Its card on the dashboard, if there is one, follows at once. */
export async function resetCourse(threadId: number): Promise<Course | undefined> {
  await CourseApi.resetProgress({ threadId }, SIDE_COURSES);
  const course = findCourse(threadId);
  if (course) {
    appStore.dispatch(setCourseProgress({ [threadId]: { completed: 0, total: course.progress?.total || 1 } }));
    deviceEvents.emit('thread-progresses:updated', undefined);
  }
  return course;
}
