import { useEffect, useState } from 'react';
import type { Course } from '#/core/content/Course';
import { deviceEvents } from '#/core/deviceEvents';
import { giveCertificate } from './giveCertificate';

/** How much of a side course is done, in per cent. Whoever finishes it is given its certificate. */
export function useCourseProgress(course: Course): number {
  const [percent, setPercent] = useState(course.progressPercent ?? 0);
  useEffect(
    () => deviceEvents.subscribe('thread-progresses:updated', () => setPercent(course.progressPercent ?? 0)),
    [course],
  );

  const threadId = Number(course.id);
  useEffect(() => {
    if (percent === 100) giveCertificate(threadId);
  }, [percent, threadId]);
  return percent;
}
