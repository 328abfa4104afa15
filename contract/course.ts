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

/** "category" and "thread" are parts of the logic course: parents see each thread under its category. */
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
    /** The category that this entry belongs to; null for a main category. */
    categoryId?: number | null;
    weight?: number;
    preview?: FileRecord;
    topics?: { name: string; weight: number }[];
    view?: { dashboardImage?: FileRecord; dashboardColor?: string };
  };
  youtubeId?: string;
  vimeoId?: string;
}

/** What a course's track needs to draw a problem's card. The problem itself is loaded when the child opens it. */
export type TrackProblemRecord = Pick<
  ProblemRecord,
  'id' | 'name' | 'preview' | 'complexity' | 'threadId' | 'targetLessonId' | 'pivot'
>;

/** Problems of a course in their order, by group and then by complexity. The app doesn't read the groups' keys. */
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
  /** Since the child last began the course. */
  completed: number;
  /** With what was solved before the child began the course anew. */
  everCompleted?: number;
  total: number;
}

export interface CourseProgressRecord {
  progressOfThreads: Record<string, ThreadProgress>;
}

/** A quest: a course that is solved once. It ends with a text and the address of a reward. */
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
