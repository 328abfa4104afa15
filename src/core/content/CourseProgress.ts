import type { CourseProgressRecord } from '#contract/course';
import { fill } from './fill';

/** How far the child has come in each course, by thread id. */
export class CourseProgress {
  progressOfThreads: CourseProgressRecord['progressOfThreads'] = {};

  constructor(record: Partial<CourseProgressRecord>) {
    fill(this, record);
  }
}
