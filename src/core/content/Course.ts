import { appParts, type GameConfig } from '#/core/appParts';
import { getCurrentUser } from '#/core/identity';
import type { ThreadProgress } from '#contract/course';
import type { FileRecord } from '#contract/file';
import { File } from './File';
import { fill } from './fill';
import { TL_GRADE } from './targetLessons';

export const CourseType = {
  GAME: 'game',
  THREAD: 'thread',
  LOGIC: 'logic',
  COLLECTIONS: 'collections',
  COURSE: 'course',
  VIDEO: 'video',
} as const;

type ContentId = number | string;

interface CourseView {
  dashboardImage?: File;
  appDashboardImage?: File;
  dashboardColor?: string;
  flag?: string;
}

/** What an item is made of: an activity of the server, a `Video` or the built-in logic item. */
export interface CourseInput {
  id?: ContentId;
  itemInternalId?: ContentId;
  topicId?: number;
  type?: string;
  name?: string | (() => string);
  grades?: readonly number[];
  view?: { dashboardImage?: FileRecord | File; appDashboardImage?: FileRecord | File; dashboardColor?: string };
}

/** One item of the dashboard: a side course, a game, a video or the logic course. */
export class Course implements Partial<Omit<GameConfig, 'name' | 'view'>> {
  grades: number[] = [];
  goals: number[] = [];
  name = '';
  isQuiz = false;
  isOffline = false;
  type: string = CourseType.COURSE;
  isCompleted = false;
  /** Milliseconds since 1970. */
  lastOpen = 0;
  item: { id?: ContentId } | null = null;
  topicId = 0;
  itemInternalId: ContentId = 0;
  /** The activity's id. */
  _id: ContentId = 0;
  progress?: Partial<ThreadProgress>;
  progressPercent?: number;
  view?: CourseView;
  youtubeId?: string;
  vimeoId?: string;
  screen?: GameConfig['screen'];
  screenParams?: GameConfig['screenParams'];
  assetPackId?: string;
  sound?: string;

  constructor(record: CourseInput) {
    fill(this, record);
    this.buildView(record.view);
    const game = appParts.games[this.id]?.(getCurrentUser());
    if (game) fill(this, game);
    const name: unknown = this.name;
    if (typeof name === 'function') this.name = name();
  }

  /** The id of the content behind the item. A record's own `id` is the activity's, which is kept as `_id`. */
  get id(): ContentId {
    return this.itemInternalId;
  }

  set id(activityId: ContentId) {
    this._id ||= activityId;
  }

  setProgress(progress: Partial<ThreadProgress> | undefined): void {
    if (!progress) return;
    this.progress = progress;
    this.progressPercent = Math.floor(((progress.completed ?? 0) / (progress.total || 1)) * 100);
    this.isCompleted = progress.completed === progress.total;
  }

  /** Whether the item is offered to an age level (TL). Only its grades decide, the learning goal is ignored. */
  isAvailableForTLAndGoal(targetLesson = 1, _goal?: number | null): boolean {
    return (TL_GRADE[targetLesson] ?? []).some(grade => this.grades.includes(grade));
  }

  private buildView(view: CourseInput['view']): void {
    if (!view) return;
    const { dashboardImage, appDashboardImage } = view;
    this.view = { ...view, dashboardImage: toFile(dashboardImage), appDashboardImage: toFile(appDashboardImage) };
  }
}

function toFile(media: FileRecord | File | undefined): File | undefined {
  return !media || media instanceof File ? media : new File(media);
}
