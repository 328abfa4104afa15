import type { Course } from '#/core/content/Course';
import { deviceEvents } from '#/core/deviceEvents';
import { CourseApi } from './CourseApi';
import { DashboardService } from './DashboardService';
import { SIDE_COURSES } from './trainingPath';

/** Forgets the child's answers in a side course. The dashboard's own copy of it, if there is one, follows at once. */
export async function resetCourse(threadId: number): Promise<Course | undefined> {
  await CourseApi.resetProgress({ threadId }, SIDE_COURSES);
  const courses = DashboardService.topics.flatMap(topic => topic.courses);
  const course = courses.find(({ itemInternalId }) => Number(itemInternalId) === threadId);
  if (course) {
    course.progressPercent = 0;
    deviceEvents.emit('thread-progresses:updated', undefined);
  }
  return course;
}
