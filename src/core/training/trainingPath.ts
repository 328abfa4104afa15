/** Content spaces of the training service; the main course has none. */
export type Tenant = '' | 'side-courses' | 'events' | 'logic';

export const SIDE_COURSES = 'side-courses';

/** An address of the training service. */
export function trainingPath(tenant: string, path: string): string {
  return `/service/training${tenant && `/${tenant}`}${path}`;
}
