import { useEffect } from 'react';
import type { Course } from '#/core/content/Course';
import { useAppSelector } from '#/core/store/appStore';
import { findCourse } from '#/core/store/selectors';
import { giveCertificate } from './giveCertificate';

/** How much of a side course is done, in per cent. Gives the child the certificate when the course is finished. */
export function useCourseProgress({ id }: Course): number {
  const percent = useAppSelector(state => findCourse(id, state)?.progressPercent ?? 0);
  const threadId = Number(id);
  useEffect(() => {
    if (percent === 100) giveCertificate(threadId);
  }, [percent, threadId]);
  return percent;
}
