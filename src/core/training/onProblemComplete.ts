import { ActivityType } from '#/core/enums';
import { queryClient } from '#/shell/queryClient';
import { SIDE_COURSES } from './trainingPath';

type Marks = Record<string, boolean>;
interface CourseProgress {
  progressOfThreads: Record<string, { completed: number }>;
}

/** Shows a solved problem in the lists that are loaded already; those that aren't will hear of it from the server. */
export function onProblemComplete(threadId: number, problemId: number, type: ActivityType): void {
  const marksKey = ['category-activity-progress', type, threadId];
  const marks = queryClient.getQueryData<Marks>(marksKey);
  // Solved once more, it counts no more.
  if (marks?.[problemId]) return;
  if (marks) queryClient.setQueryData<Marks>(marksKey, { ...marks, [problemId]: true });

  const space = type === ActivityType.Logic ? ActivityType.Logic : SIDE_COURSES;
  queryClient.setQueryData<CourseProgress>(['threadProgress', space], progress => {
    const thread = progress?.progressOfThreads[threadId];
    if (!progress || !thread) return progress;
    const counted = { ...thread, completed: thread.completed + 1 };
    return { ...progress, progressOfThreads: { ...progress.progressOfThreads, [threadId]: counted } };
  });
}
