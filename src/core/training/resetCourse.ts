import type { Course } from '#/core/content/Course';
import { deviceEvents } from '#/core/deviceEvents';
import { ActivityType } from '#/core/enums';
import { getItemMarksKey } from '#/core/launchers/ActivityProgressService';
import { appStore } from '#/core/store/appStore';
import { setCourseProgress } from '#/core/store/courseActions';
import { findCourse } from '#/core/store/selectors';
import { queryClient } from '../http/queryClient';
import { CourseApi } from './CourseApi';
import { threadProgressQuery } from './loadCourseProgress';
import { SIDE_COURSES } from './trainingPath';

/**
 * Begins a side course anew: the child's answers no longer count as progress. The categories and the course's card on
 * the dashboard, if there is one, follow at once.
 */
export async function resetCourse(threadId: number): Promise<Course | undefined> {
  await CourseApi.resetProgress({ threadId }, SIDE_COURSES);
  for (const queryKey of [threadProgressQuery(SIDE_COURSES).queryKey, getItemMarksKey(ActivityType.Course, threadId)]) {
    queryClient.invalidateQueries({ queryKey });
  }
  const course = findCourse(threadId);
  if (course) {
    appStore.dispatch(setCourseProgress({ [threadId]: { completed: 0, total: course.progress?.total || 1 } }));
    deviceEvents.emit('thread-progresses:updated', undefined);
  }
  return course;
}
