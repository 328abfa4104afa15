import { type Course, CourseType } from '#/core/content/Course';
import { ActivityProgressService } from '#/core/launchers/ActivityProgressService';
import { findCourse } from '#/core/store/selectors';

const WITH_CARDS: readonly string[] = [CourseType.VIDEO, CourseType.GAME, CourseType.COURSE];

/** Films lead, then what the child played last, then what is new; what is finished comes at the end. */
export function orderCourses(courses: readonly Course[]): Course[] {
  const getOpenTime = ({ id }: Course) => ActivityProgressService.getActivityOpenTime(id);
  const isVideo = ({ type }: Course) => type === CourseType.VIDEO;
  const isFinished = ({ id }: Course) => findCourse(id)?.progressPercent === 100;

  const shown = courses.filter(({ type }) => WITH_CARDS.includes(type));
  const others = shown.filter(course => !isVideo(course) && !isFinished(course));
  const row = [
    ...shown.filter(isVideo),
    ...others.filter(getOpenTime).sort((a, b) => getOpenTime(b) - getOpenTime(a)),
    ...others.filter(course => !getOpenTime(course)),
    ...shown.filter(course => !isVideo(course) && isFinished(course)),
  ];
  // Leaves out courses that are listed twice. A film and a course may have the same id.
  return [...new Map(row.map(course => [`${course.type}:${course.id}`, course])).values()];
}
