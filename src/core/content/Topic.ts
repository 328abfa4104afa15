import type { TopicRecord } from '#contract/course';
import type { Course } from './Course';
import { File } from './File';
import { fill } from './fill';

/** A tab of the child's dashboard with its items. */
export class Topic {
  id = 0;
  name = '';
  weight = 0;
  dashboardColor = '';
  courses: Course[] = [];
  dashboardImage?: File;
  appDashboardImage?: File;
  image?: File;

  constructor(record: Partial<TopicRecord>) {
    fill(this, record);
    if (record.dashboardImage) this.dashboardImage = new File(record.dashboardImage);
    if (record.appDashboardImage) this.appDashboardImage = new File(record.appDashboardImage);
    if (record.image) this.image = new File(record.image);
  }

  setCourses(courses: Course[]): void {
    this.courses = courses;
  }

  isAvailableForTLAndGoal(targetLesson?: number, goal?: number | null): boolean {
    return this.courses.some(course => course.isAvailableForTLAndGoal(targetLesson, goal));
  }
}
