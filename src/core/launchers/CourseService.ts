import { appParts, type GameConfig } from '#/core/appParts';
import type { CourseProgress } from '#/core/content/CourseProgress';
import type { VideoMedia } from '#/core/content/Video';
import { deviceEvents } from '#/core/deviceEvents';
import { CabinetService } from '#/core/storage/CabinetService';
import { Storage } from '#/core/storage/Storage';
import { getStoreUser } from '#/core/store/selectors';
import { loadCourseProgress } from '#/core/training/loadCourseProgress';
import { SIDE_COURSES } from '#/core/training/trainingPath';
import { ART_TOPIC_ID } from '#contract/ids';
import { Analytics } from '../analytics/Analytics';
import { NetInfoWatcher } from '../http/NetInfoWatcher';
import { NavigationService } from '../navigation/NavigationService';
import { ActivityProgressService } from './ActivityProgressService';
import { getUserPads } from './getUserPads';
import { readPassed } from './oneLinePassed';
import { stopAtDailyLimit } from './stopAtDailyLimit';
import type { Contour } from './ThemeService';

type ContentId = number | string;

interface Playable {
  id: ContentId;
  type: string;
  itemInternalId: ContentId;
  item?: object | null;
}

const ART_GAME_ID = 'game:art';

/** Opens what the child pressed, and reports what was opened and closed. */
export const CourseService = new (class CourseService {
  async runCourseGame(game: Playable | null | undefined, themeId = 0): Promise<void> {
    if (!game?.id || stopAtDailyLimit({ theme_id: themeId })) return;
    inBackground(this.wasOpened('game', game.id, themeId));
    const config = getGame(game.id);
    if (!config) return;
    const isGameOpened = await this.openGame(game, config, themeId);
    inBackground(ActivityProgressService.markActivityAsComplete(game, game.type, game.itemInternalId));
    if (config.sound && isGameOpened) appParts.playCabinetSound({ sound: config.sound });
  }

  /** Sets `opened` when it opens the course: the card then loads the progress anew once the child comes back. */
  runCourse(course: { id: ContentId; topicId: number } | null | undefined, opened: { current: boolean }): void {
    if (!course?.id) return;
    if (NetInfoWatcher.isOffline) {
      CabinetService.showOfflinePopup();
      return;
    }
    if (stopAtDailyLimit({ theme_id: course.topicId })) return;
    opened.current = true;
    inBackground(CabinetService.setCourseOpen(course));
    NavigationService.navigate('Training', {
      threadId: Number(course.id),
      topicId: course.topicId,
      tenant: SIDE_COURSES,
    });
  }

  async runArtGame(contour: Contour & { draw?: string }): Promise<void> {
    if (stopAtDailyLimit({ theme_id: ART_TOPIC_ID })) return;
    const id = `${ART_GAME_ID}:${contour.id}`;
    inBackground(this.wasOpened('game', ART_GAME_ID, ART_TOPIC_ID, { id }));
    inBackground(ActivityProgressService.markActivityAsComplete({ id }, 'game', ART_GAME_ID));
    appParts.playCabinetSound({ sound: 'timeToDraw' });
    inBackground(CabinetService.setCourseOpen({ id: ART_GAME_ID }));
    deviceEvents.emit('art:open', contour);
    NavigationService.navigate('Draw', { ...contour, topicId: ART_TOPIC_ID, gameName: ART_GAME_ID });
  }

  runVideo(item: Playable & { youtubeId?: string; item?: VideoMedia | null }, themeId = 0): void {
    if (item.youtubeId === undefined || stopAtDailyLimit({ theme_id: themeId })) return;
    inBackground(this.wasOpened('video', item.id, themeId, { id: item.itemInternalId }));
    inBackground(ActivityProgressService.markActivityAsComplete(item, item.type, item.itemInternalId));
    NavigationService.navigate('VideoScreen', {
      video: item.item ?? undefined,
      theme_id: themeId,
      videoId: item.id,
      itemInternalId: item.itemInternalId,
    });
  }

  /** Reports that content was opened, and whether for the first time. */
  wasOpened(contentType: string, id: ContentId, themeId: number, extra?: object): Promise<unknown> {
    return reportContent('opened', contentType, id, themeId, extra);
  }

  /** Reports that content was closed, and whether for the first time. */
  wasClosed(contentType: string, id: ContentId, themeId: number, extra?: object): Promise<unknown> {
    return reportContent('closed', contentType, id, themeId, extra);
  }

  loadCourseProgress(params: object, tenant = '', offlineKey?: string): Promise<CourseProgress> {
    return loadCourseProgress(params, tenant, offlineKey);
  }

  /**
   * Opens the game's screen. Answers whether `runCourseGame` shall play the game's sound: the art game plays its own,
   * and the first round of counting in order tells its task itself.
   */
  private async openGame(game: Playable, config: GameConfig, themeId: number): Promise<boolean> {
    if (game.id === 'game:oneLine') return this.runOneLine(config.screenParams);
    if (game.id === 'game:countInOrder') return this.runCountInOrder(game, config);
    if (game.id === ART_GAME_ID) {
      inBackground(this.runArtGame(chooseContour()));
      return false;
    }
    if (String(game.id).includes('trace') && !ActivityProgressService.wasActivityOpen(game)) {
      return this.runTraceGame(game, config, themeId);
    }
    openScreen(config);
    return true;
  }

  /** Opens the first level until the child has passed one, afterwards the list of levels. */
  private async runOneLine(params: GameConfig['screenParams']): Promise<boolean> {
    const passed = await readPassed().catch(() => ({}));
    if (Object.keys(passed).length > 0) NavigationService.navigate('OneLineListScreen', params);
    else NavigationService.navigate('OneLineGame', { id: 1 });
    return true;
  }

  private runCountInOrder(game: Playable, { screenParams }: GameConfig): boolean {
    if (ActivityProgressService.wasActivityOpen(game)) {
      NavigationService.navigate('ElementaryMathListScreen', screenParams);
      return true;
    }
    NavigationService.navigate('CountInOrder', { ...screenParams, number: 3 });
    return false;
  }

  /** For the first visit: opens the first item at once. Later visits open the list instead. */
  private runTraceGame(game: Playable, { screenParams }: GameConfig, topicId: number): boolean {
    const { type = '', locale } = screenParams ?? {};
    const common = { type, topicId, gameId: String(game.id) };
    if (type === 'spellWords') NavigationService.navigate('SpellWord', common);
    else NavigationService.navigate('Trace', { locale, ...common });
    return true;
  }
})();

function getGame(id: ContentId | undefined): GameConfig | undefined {
  return appParts.games[id ?? '']?.(getStoreUser());
}

function openScreen({ screen, screenParams }: GameConfig): void {
  if (screen) NavigationService.navigate(screen, screenParams as never);
}

function chooseContour(): Contour & { draw: string } {
  const pads = getUserPads();
  return pads[Math.floor(Math.random() * pads.length)];
}

/** For notes and reports: the child can play although they fail. */
function inBackground(work: Promise<unknown>): void {
  work.catch(() => {});
}

async function reportContent(
  what: 'opened' | 'closed',
  contentType: string,
  id: ContentId,
  themeId: number,
  extra: object = {},
): Promise<unknown> {
  if (!id) return false;
  const key = `${id}_${what}`;
  const flag = await Storage.getItem(key);
  if (!flag) inBackground(Storage.setItem(key, 1));
  Analytics.reportEvent(`content_${what}`, {
    content_type: contentType,
    theme_id: themeId,
    thread_id: null,
    id,
    is_first_for_theme: !flag,
    event_id: null,
    problem_tl: null,
    ...extra,
  });
  return flag;
}
