/** The tenant of the side courses, which is part of their addresses. The logic course has an empty one. */
export const SIDE_COURSES = 'side-courses';

/** An address of the training service. */
export function trainingPath(tenant: string, path: string): string {
  return `/service/training${tenant && `/${tenant}`}${path}`;
}
