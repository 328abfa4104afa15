import { type GameConfig, registerAppParts } from '#/core/appParts';
import { deviceEvents } from '#/core/deviceEvents';
import { ApiClient } from '#/core/http/ApiClient';
import { ANSWER_PATIENCE_MS } from '#/core/http/requestOptions';
import { offlineCopies } from '#/core/storage/offlineCopies';
import { appStore } from '#/core/store/appStore';
import { setTopics } from '#/core/store/courseActions';
import { loadTopics } from '#/core/store/courseThunks';
import { findCourse } from '#/core/store/selectors';
import { DashboardService } from './DashboardService';

const ROOT = '/service/training/side-courses/api';

const activity = (id: number | string, type: string, topicId: number) => ({ id, type, topicId, itemInternalId: id });

const GAMES = {
  'game:memory': () => ({ name: () => 'Memory', screen: 'Memory', isOffline: true, topicId: 33 }) as GameConfig,
  'game:schulte': () => ({ name: () => 'Schulte' }) as GameConfig,
};

const ANSWERS: Record<string, object> = {
  [`${ROOT}/topic`]: { data: [{ id: 33 }, { id: 5 }, { id: 1 }, { id: 99 }] },
  [`${ROOT}/cabinet/course/logic/progress`]: { progressOfThreads: { 12: { completed: 1, total: 4 } } },
  [`${ROOT}/activity`]: {
    data: [
      activity(12, 'course', 5),
      activity('game:memory', 'game', 2),
      activity('game:schulte', 'game', 33),
      activity('game:ofTomorrow', 'game', 33),
      activity(13, 'course', 77),
      activity(14, 'course', 0),
    ],
  },
  videos: { data: [activity('film', 'video', 5), activity('noFilm', 'course', 5)] },
  [`${ROOT}/certificate`]: {
    data: [
      { id: 1, type: 0 },
      { id: 2, type: 1 },
      { id: 3, type: 7 },
    ],
  },
  [`${ROOT}/user/certificate`]: { data: [{ certificateId: 1, url: '/c.pdf' }] },
};

beforeEach(() => {
  registerAppParts({ games: GAMES });
  jest.spyOn(ApiClient, 'get').mockImplementation(async (address, options) => {
    const isVideos = options?.params && 'types' in options.params && address.endsWith('/activity');
    return { data: ANSWERS[isVideos ? 'videos' : address] } as never;
  });
});

test('puts the dashboard together', async () => {
  const topics = await DashboardService.loadTopics();
  expect(topics.map(({ id, courses }) => [id, courses.map(course => course._id)])).toEqual([
    [33, ['game:memory']],
    [5, [12, 'film']],
    [1, ['logic']],
  ]);
  expect(topics[0].courses[0]).toMatchObject({ name: 'Memory', screen: 'Memory', isOffline: true });
  expect(topics[1].courses[0].progressPercent).toBe(25);
});

test('refreshes the progress of the shown items', async () => {
  await appStore.dispatch(loadTopics());
  const listener = jest.fn();
  deviceEvents.subscribe('thread-progresses:updated', listener);
  ANSWERS[`${ROOT}/cabinet/course/logic/progress`] = { progressOfThreads: { 12: { completed: 4, total: 4 } } };
  await DashboardService.refreshProgress();
  expect(findCourse(12)?.isCompleted).toBe(true);
  expect(listener).toHaveBeenCalledTimes(1);
});

test('a failed load keeps the last dashboard', async () => {
  await appStore.dispatch(loadTopics());
  const before = appStore.getState().course.topics;
  jest.spyOn(ApiClient, 'get').mockRejectedValue(new Error('500'));
  await expect(appStore.dispatch(loadTopics())).rejects.toThrow('500');
  expect(appStore.getState().course.topics).toBe(before);
});

test('when an answer takes long, the offline copies are shown until it comes', async () => {
  jest.useFakeTimers();
  appStore.dispatch(setTopics([]));
  const getIds = () => appStore.getState().course.topics.map(({ id }) => id);
  const kept = { data: [{ id: 1 }], progressOfThreads: {} };
  jest.spyOn(offlineCopies, 'read').mockResolvedValue({ data: kept });
  const get = jest.mocked(ApiClient.get);
  const answerNow = get.getMockImplementation()!;
  get.mockImplementation(async (...question) => {
    await new Promise(resolve => setTimeout(resolve, 2 * ANSWER_PATIENCE_MS));
    return answerNow(...question);
  });

  appStore.dispatch(loadTopics());
  await jest.advanceTimersByTimeAsync(ANSWER_PATIENCE_MS);
  expect(getIds()).toEqual([1]);
  await jest.advanceTimersByTimeAsync(ANSWER_PATIENCE_MS);
  expect(getIds()).toEqual([33, 5, 1]);
  jest.useRealTimers();
});

test('sorts the certificates by their kind', async () => {
  await DashboardService.loadCertificates();
  const { certificates, coursesCertificates, communityCertificates, userCertificates } = DashboardService;
  expect([certificates, coursesCertificates, communityCertificates].map(list => list.map(({ id }) => id))).toEqual([
    [1, 2, 3],
    [1],
    [2],
  ]);
  expect(userCertificates).toHaveLength(1);
});
