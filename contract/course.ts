import type { FileRecord } from './file';
import type { ProblemRecord } from './problem';

export interface TopicRecord {
  id: number;
  name: string;
  weight: number;
  parentTopicId: number | null;
  dashboardColor: string;
  dashboardImage?: FileRecord;
  appDashboardImage?: FileRecord;
  image?: FileRecord;
}

/** The logic course lists its threads under their categories. */
export type ActivityType = 'game' | 'course' | 'video' | 'category' | 'thread';

/** A card of the dashboard: a game, a course or a film. */
export interface ActivityRecord {
  id: number | string;
  type: ActivityType;
  /** The game's id, or the thread of a course. */
  itemInternalId: number | string;
  topicId: number;
  showcaseTopicId: number | null;
  name: string;
  grades: number[];
  goals: number[];
  isQuiz: boolean;
  preview?: FileRecord;
  view?: { dashboardImage?: FileRecord; appDashboardImage?: FileRecord; dashboardColor?: string };
  item?: {
    id?: number;
    youtubeId?: string;
    vimeoId?: string;
    /** Null for a category of the first rank. */
    categoryId?: number | null;
    weight?: number;
    preview?: FileRecord;
    topics?: { name: string; weight: number }[];
    view?: { dashboardImage?: FileRecord; dashboardColor?: string };
  };
  youtubeId?: string;
  vimeoId?: string;
}

/** What a course's track tells about a problem; the problem itself is loaded when it is opened. */
export type TrackProblemRecord = Pick<
  ProblemRecord,
  'id' | 'name' | 'preview' | 'complexity' | 'threadId' | 'targetLessonId' | 'pivot'
>;

/** Problems of a course: any group key, then the complexity, then their order. */
export type ThreadProblems = Record<string, Record<string, TrackProblemRecord[]>>;

export interface ThreadRecord {
  id: number;
  name: string;
  description: string;
  about: string;
  programme: string;
  topicId: number;
  showcaseTopicId: number | null;
  targetLessonId: number;
  grades: number[];
  categoryId: number;
  category: { categoryId: number; name: string; weight: number } | null;
  isQuiz: boolean;
  isCompleted: boolean;
  progress: ThreadProgress;
  preview: FileRecord | null;
  topics: { id: number; name: string; image?: FileRecord }[];
  problemExamples?: { id: number; image?: FileRecord }[];
  view?: {
    headerBackground?: FileRecord;
    dashboardImage?: FileRecord;
    appDashboardImage?: FileRecord;
    background?: FileRecord;
    images?: FileRecord[];
    dashboardColor?: string;
    backgroundColor?: string;
  };
  problems?: ThreadProblems;
}

export interface ThreadProgress {
  completed: number;
  total: number;
}

export interface CourseProgressRecord {
  progressOfThreads: Record<string, ThreadProgress>;
}

/** A quest: a course solved once, with a closing text and a reward's address. */
export interface EventRecord {
  id: number;
  name: string;
  description: string;
  resultText: string;
  topbarText: string;
  rewardLink: string;
  enabled: boolean;
  test: { id: number; from: string; to: string; grades: number[]; thread: ThreadRecord };
  result: { id: number; requestedAt: string; passings: Record<string, unknown> };
  view: { dashboardImage?: FileRecord };
}

/** A worksheet to print. */
export interface MaterialRecord {
  id: number;
  topicId: number;
  grades: number[];
  name: string;
  description: string;
  preview: FileRecord;
}

export interface GoalRecord {
  id: number;
  name: string;
  grades: number[];
}
