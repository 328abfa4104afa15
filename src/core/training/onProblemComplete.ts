import { ActivityType } from '#/core/enums';
import { getItemMarksKey, type ItemMarks } from '#/core/launchers/ActivityProgressService';
import { queryClient } from '../http/queryClient';
import { threadProgressQuery } from './loadCourseProgress';
import { SIDE_COURSES } from './trainingPath';

/** Marks a problem as solved in the lists that are already loaded. The others get it from the server when they load. */
export function onProblemComplete(threadId: number, problemId: number, type: ActivityType): void {
  const marksKey = getItemMarksKey(type, threadId);
  const marks = queryClient.getQueryData<ItemMarks>(marksKey);
  const { queryKey } = threadProgressQuery(type === ActivityType.Logic ? '' : SIDE_COURSES);
  if (!marks) {
    // Only the server knows whether the problem had been solved before and has counted, so the progress loads again.
    queryClient.invalidateQueries({ queryKey });
    return;
  }
  // The problem had been solved before and has counted.
  if (marks[problemId]) return;
  queryClient.setQueryData<ItemMarks>(marksKey, { ...marks, [problemId]: true });
  queryClient.setQueryData(queryKey, progress => {
    const thread = progress?.progressOfThreads[threadId];
    if (!progress || !thread) return progress;
    const counted = { ...thread, completed: thread.completed + 1 };
    return { ...progress, progressOfThreads: { ...progress.progressOfThreads, [threadId]: counted } };
  });
}
