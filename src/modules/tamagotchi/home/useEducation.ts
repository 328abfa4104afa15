import { useEffect, useState } from 'react';
import { appStore } from '#/core/store/appStore';
import { loadCourseProgress } from '#/core/training/loadCourseProgress';
import { SIDE_COURSES } from '#/core/training/trainingPath';
import { addToNeed } from '../petCare';

/**
 * Keeps the need "education" at the share of the pet's side course that the child has solved. Tells whether there is
 * such a course.
 */
export function useEducation(threadId: number, isSeen: boolean): boolean {
  const [hasCourse, setHasCourse] = useState(false);

  useEffect(() => {
    if (!isSeen) return;
    let isCurrent = true;
    loadCourseProgress({ progressOfThreads: true }, SIDE_COURSES).then(
      ({ progressOfThreads }) => {
        const progress = progressOfThreads[threadId];
        if (!isCurrent || !progress?.total) return;
        setHasCourse(true);
        const learned = Math.floor((progress.completed / progress.total) * 100);
        addToNeed('education', learned - (appStore.getState().tamagotchi.stats?.education ?? 0));
      },
      // Without an answer the need stays as it is. The next visit asks again.
      () => {},
    );
    return () => {
      isCurrent = false;
    };
  }, [threadId, isSeen]);

  return hasCourse;
}
