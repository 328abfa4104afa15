/** The content space of all courses but the main one, which has none. */
export const SIDE_COURSES = 'side-courses';

/** An address of the training service. */
export function trainingPath(tenant: string, path: string): string {
  return `/service/training${tenant && `/${tenant}`}${path}`;
}
