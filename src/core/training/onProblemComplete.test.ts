import { ActivityType } from '#/core/enums';
import { getItemMarksKey } from '#/core/launchers/ActivityProgressService';
import { queryClient } from '../http/queryClient';
import { threadProgressQuery } from './loadCourseProgress';
import { onProblemComplete } from './onProblemComplete';

const { queryKey } = threadProgressQuery('');
afterAll(() => queryClient.clear());

it.each([
  ['a list that is loaded counts each problem once', {}, 13, false],
  ['without the list, the server is asked again', undefined, 12, true],
])('%s', (_, marks, completed, isStale) => {
  queryClient.clear();
  queryClient.setQueryData(queryKey, { progressOfThreads: { 7: { total: 144, completed: 12 } } } as never);
  if (marks) queryClient.setQueryData(getItemMarksKey(ActivityType.Logic, 7), marks);

  onProblemComplete(7, 1234, ActivityType.Logic);
  onProblemComplete(7, 1234, ActivityType.Logic);

  const { data, isInvalidated } = queryClient.getQueryCache().find({ queryKey })!.state;
  expect(data).toMatchObject({ progressOfThreads: { 7: { completed } } });
  expect(isInvalidated).toBe(isStale);
});
