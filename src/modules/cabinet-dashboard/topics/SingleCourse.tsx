import type { Course } from '#/core/content/Course';

/** The track of a topic that holds one side course only. */
export function SingleCourse(_props: { course: Course }) {
  return null;
}
