import { ActivityType } from '#/core/enums';
import { getItemMarksKey } from '#/core/launchers/ActivityProgressService';
import { queryClient } from '../http/queryClient';
import { CourseApi } from './CourseApi';
import { threadProgressQuery } from './loadCourseProgress';
import { resetCourse } from './resetCourse';
import { SIDE_COURSES } from './trainingPath';

afterAll(() => queryClient.clear());

test('the categories load the progress of a course again when it has begun anew, and not before', async () => {
  const keys = [threadProgressQuery(SIDE_COURSES).queryKey, getItemMarksKey(ActivityType.Course, 1001)];
  for (const key of keys) queryClient.setQueryData<unknown>(key, {});
  const areOutdated = () => keys.map(key => queryClient.getQueryState(key)?.isInvalidated);
  jest.spyOn(CourseApi, 'resetProgress').mockRejectedValueOnce(new Error('no network')).mockResolvedValueOnce({});
  await expect(resetCourse(1001)).rejects.toThrow();
  expect(areOutdated()).toEqual([false, false]);
  await resetCourse(1001);
  expect(areOutdated()).toEqual([true, true]);
});
