import { queryOptions } from '@tanstack/react-query';
import { CourseProgress } from '#/core/content/CourseProgress';
import { CourseApi } from './CourseApi';

export async function loadCourseProgress(params: object, tenant = '', offlineKey?: string): Promise<CourseProgress> {
  return new CourseProgress(await CourseApi.progress(params, tenant, offlineKey));
}

/** How far the child is in every thread of a content space. */
export const threadProgressQuery = (tenant = '') =>
  queryOptions({
    queryKey: ['threadProgress', tenant || 'logic'],
    queryFn: () =>
      loadCourseProgress(
        { progressOfThreads: true, withCounts: true },
        tenant,
        tenant ? '@req:SideCoursesProgress' : '@req:LogicProgress',
      ),
  });
