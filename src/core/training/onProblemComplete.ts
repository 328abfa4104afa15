import { ActivityType } from '#/core/enums';
import { getItemMarksKey, type ItemMarks } from '#/core/launchers/ActivityProgressService';
import { queryClient } from '../http/queryClient';
import { threadProgressQuery } from './loadCourseProgress';
import { SIDE_COURSES } from './trainingPath';

/** Shows a solved problem in the lists that are loaded already; those that aren't will hear of it from the server. */
export function onProblemComplete(threadId: number, problemId: number, type: ActivityType): void {
  const marksKey = getItemMarksKey(type, threadId);
  const marks = queryClient.getQueryData<ItemMarks>(marksKey);
  const { queryKey } = threadProgressQuery(type === ActivityType.Logic ? '' : SIDE_COURSES);
  if (!marks) {
    // Whether it was solved before, only the server knows.
    queryClient.invalidateQueries({ queryKey });
    return;
  }
  // Solved once more, it counts no more.
  if (marks[problemId]) return;
  queryClient.setQueryData<ItemMarks>(marksKey, { ...marks, [problemId]: true });
  queryClient.setQueryData(queryKey, progress => {
    const thread = progress?.progressOfThreads[threadId];
    if (!progress || !thread) return progress;
    const counted = { ...thread, completed: thread.completed + 1 };
    return { ...progress, progressOfThreads: { ...progress.progressOfThreads, [threadId]: counted } };
  });
}
