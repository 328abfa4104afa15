import { queryOptions } from '@tanstack/react-query';
import { CourseProgress } from '#/core/content/CourseProgress';
import type { Source } from '#/core/http/bringOrKept';
import { CourseApi } from './CourseApi';

export async function loadCourseProgress(
  params: object,
  tenant = '',
  offlineKey?: string,
  source?: Source,
): Promise<CourseProgress> {
  return new CourseProgress(await CourseApi.progress(params, tenant, offlineKey, source));
}

/** How far the child is in every thread of a tenant: of the logic course, or of the side courses. */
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
