import { CourseProgress } from '#/core/content/CourseProgress';
import { CourseApi } from './CourseApi';

export async function loadCourseProgress(params: object, tenant = '', offlineKey?: string): Promise<CourseProgress> {
  return new CourseProgress(await CourseApi.progress(params, tenant, offlineKey));
}
