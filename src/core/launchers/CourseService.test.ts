import { type GameCatalogue, type GameConfig, registerAppParts } from '#/core/appParts';
import { CabinetService } from '#/core/storage/CabinetService';
import { Storage } from '#/core/storage/Storage';
import { appStore } from '#/core/store/appStore';
import { clearStore } from '#/core/store/clearStore';
import { setActivityState } from '#/core/store/globalActions';
import { Analytics } from '../analytics/Analytics';
import { NetInfoWatcher } from '../http/NetInfoWatcher';
import { NavigationService } from '../navigation/NavigationService';
import { ActivityProgressService } from './ActivityProgressService';
import { CourseService } from './CourseService';
import { ONE_LINE_PASSING_STORAGE_KEY } from './oneLinePassed';

const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue();
const report = jest.spyOn(Analytics, 'reportEvent').mockResolvedValue();
const playCabinetSound = jest.fn();

const GAMES: GameCatalogue = Object.fromEntries(
  (
    [
      ['game:memory', 'Memory', 33, 'memory'],
      ['game:art', 'Draw', 14, undefined],
      ['game:oneLine', 'OneLineGame', 33, 'oneline'],
      ['game:countInOrder', 'CountInOrder', 34, 'countInOrder'],
      ['game:trace:digits', 'TracesListScreen', 34, 'digits', { type: 'digits' }],
      ['game:trace:spellWords', 'TracesListScreen', 34, 'spelling', { type: 'spellWords' }],
    ] as const
  ).map(([id, screen, topicId, sound, params]) => [
    id,
    () => ({ screen, sound, topicId, screenParams: { ...params, game_name: id, topicId } }) as GameConfig,
  ]),
);

const makeGame = (id: string) => ({ id, type: 'game', itemInternalId: id, item: { id } });

beforeEach(() => {
  appStore.dispatch(clearStore());
  ActivityProgressService.reset();
  jest.clearAllMocks();
  registerAppParts({
    games: GAMES,
    playCabinetSound,
  });
});

const DIGITS = { type: 'digits', game_name: 'game:trace:digits', topicId: 34 };
const COUNTING = { game_name: 'game:countInOrder', topicId: 34 };

test.each([
  ['game:memory', 'first', 'Memory', { game_name: 'game:memory', topicId: 33 }, 'memory'],
  ['game:countInOrder', 'first', 'CountInOrder', { ...COUNTING, number: 3 }, null],
  ['game:countInOrder', 'later', 'ElementaryMathListScreen', COUNTING, 'countInOrder'],
  ['game:trace:digits', 'first', 'Trace', { type: 'digits', topicId: 5 }, 'digits'],
  ['game:trace:digits', 'later', 'TracesListScreen', DIGITS, 'digits'],
  ['game:trace:spellWords', 'first', 'SpellWord', { gameId: 'game:trace:spellWords' }, 'spelling'],
  ['game:oneLine', 'first', 'OneLineGame', { id: 1 }, 'oneline'],
  ['game:art', 'first', 'Draw', { topicId: 14, gameName: 'game:art', draw: expect.any(String) }, 'timeToDraw'],
])('opens %s, the %s time', async (id, time, route, params, sound) => {
  if (time === 'later') await ActivityProgressService.markActivityAsComplete({ id }, 'game', id);
  await CourseService.runCourseGame(makeGame(id), 5);
  expect(navigate.mock.calls).toEqual([[route, expect.objectContaining(params)]]);
  expect(playCabinetSound.mock.calls).toEqual(sound ? [[{ sound }]] : []);
});

test('once a level is solved, the one-line game opens its list of levels', async () => {
  await Storage.setItem(ONE_LINE_PASSING_STORAGE_KEY, { 1: true });
  await CourseService.runCourseGame(makeGame('game:oneLine'));
  expect(navigate).toHaveBeenCalledWith('OneLineListScreen', { game_name: 'game:oneLine', topicId: 33 });
});

test("once the parent's daily limit is used up, nothing opens", async () => {
  appStore.dispatch(setActivityState('cooldown'));
  navigate.mockClear();
  const opened = { current: false };
  await CourseService.runCourseGame(makeGame('game:memory'), 33);
  await CourseService.runArtGame({ id: '00001' });
  CourseService.runCourse({ id: 12, topicId: 7 }, opened);
  CourseService.runVideo({ ...makeGame('v1'), youtubeId: '' }, 9);
  expect(navigate.mock.calls).toEqual([33, 14, 7, 9].map(theme_id => ['TimeLimitBlockScreen', { theme_id }]));
  expect(opened.current).toBe(false);
  expect(report).not.toHaveBeenCalled();
});

test('a side course needs the network', () => {
  const popup = jest.spyOn(CabinetService, 'showOfflinePopup').mockReturnValue();
  const course = { id: 12, topicId: 7 };
  const opened = { current: false };

  NetInfoWatcher.isInternetReachable = false;
  CourseService.runCourse(course, opened);
  expect([popup.mock.calls.length, navigate.mock.calls.length, opened.current]).toEqual([1, 0, false]);

  NetInfoWatcher.isInternetReachable = true;
  CourseService.runCourse(course, opened);
  expect(navigate).toHaveBeenCalledWith('Training', { threadId: 12, topicId: 7, tenant: 'side-courses' });
  expect(opened.current).toBe(true);
});

test('only an item with a `youtubeId` opens as a video', () => {
  CourseService.runVideo(makeGame('v1'));
  expect(navigate).not.toHaveBeenCalled();
  CourseService.runVideo({ ...makeGame('v1'), youtubeId: '' });
  expect(navigate).toHaveBeenCalledWith('VideoScreen', expect.objectContaining({ videoId: 'v1', theme_id: 0 }));
});

test('reports what was closed, and whether for the first time', async () => {
  expect(await CourseService.wasClosed('game', '', 33)).toBe(false);
  await CourseService.wasClosed('video', 'film', 33, { id: 8 });
  await CourseService.wasClosed('video', 'film', 33, { id: 8 });
  const closed = { content_type: 'video', theme_id: 33, thread_id: null, id: 8, event_id: null, problem_tl: null };
  expect(report.mock.calls).toEqual([
    ['content_closed', { ...closed, is_first_for_theme: true }],
    ['content_closed', { ...closed, is_first_for_theme: false }],
  ]);
});
