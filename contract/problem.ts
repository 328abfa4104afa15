import type { FileRecord } from './file';
import type { GraphicContent, GraphicState } from './graphic';

export interface VariantRecord {
  id: number;
  content: string | null;
  image: FileRecord | null;
  backgroundColor: string;
  /** Sent for quizzes only, which mark the right cards after a wrong answer. */
  isRight?: boolean;
}

export interface NarrationRecord {
  id: number;
  /**
   * Addresses, of which the app plays the first. Each contains "mp3?h=" and a hash, under which the app keeps the file.
   */
  audio: string[];
  itemId: number;
  itemType: string;
  locale: string;
  ssml: string;
}

export interface TheoryRecord {
  id: number;
  name: string;
  body: string;
  category?: CategoryRecord;
  emoji: string;
  image: FileRecord | null;
  isCommon: boolean;
  settings: { imagePlacement: string };
  status: number;
  technicalName: string;
  weight: number;
  narration?: NarrationRecord;
  audio?: { url: string };
}

export interface ProblemSettingsRecord {
  autoAnswerSend: boolean;
  variants: {
    anyIsRight: boolean;
    noBorder: boolean;
    /** The answer is typed. */
    isAutoValidatingString: boolean;
    isMultiSelection: boolean;
    autoValidatingParams?: { type: 'number' | 'text'; characterLimit: number };
  };
  /** `isVerifiable`: whether the child answers in the graphic. */
  graphic: { isVerifiable: boolean };
  view: {
    preset: 'text-graphic-l' | 'text-graphic-m' | 'text-graphic-s' | 'multiline-text-graphic-l';
    variantsInContent: boolean;
    backgroundColor?: string;
  };
}

/** The interactive drawing of a problem. */
export interface ProblemGraphicRecord {
  id: number;
  fileKey: string;
  nodeId: string;
  texts: Record<string, string>;
  /** The address of the drawing, for problems that come without `content`. */
  url: string;
  content?: GraphicContent;
}

export interface AnimationRecord {
  id: number;
  /** Content id of 16 characters, reported when the clip was watched. */
  encodedId?: string;
  weight?: number;
  previewUrl?: string;
  file?: FileRecord;
}

export interface ProblemRecord {
  id: number;
  name: string;
  content: string;
  contentImage: FileRecord | null;
  explanationImage: FileRecord | null;
  background?: { file: FileRecord };
  preview: FileRecord | null;
  /** Emoji ids, each between colons, separated by blanks. */
  emoji: string;
  confettiPattern: string;
  graphic: ProblemGraphicRecord | null;
  internalNoteImage?: FileRecord;
  theory: TheoryRecord | null;
  blockTheory: TheoryRecord | null;
  variants: VariantRecord[];
  narration: NarrationRecord | null;
  solutionNarration?: NarrationRecord;
  settings: ProblemSettingsRecord;
  resultMedia?: AnimationRecord;
  correctVariantsCount: number;
  /** Fields of a problem's place in a course. */
  complexity?: number;
  threadId?: number;
  targetLessonId?: number;
  /** `connected`: a correct answer leads straight on to the next problem. */
  pivot?: { connected: boolean; pos: number };
}

export interface SolutionContent {
  selectedVariants: number[];
  graphicState: GraphicState;
  autoValidateString: string;
}

/** A child's answer. Its id is 0 until the server has judged it. */
export interface PassingRecord {
  id: number;
  problemId: number;
  userId: number;
  isCorrect: boolean;
  isFinal: boolean;
  amountOfMistakes: number | null;
  attemptNumber: number | null;
  stars: number | null;
  correctCount: number;
  voicoverEnd: boolean;
  rightAnswerRequested: boolean;
  isDirty: boolean;
  isFilled: boolean;
  problem: { explanationImage: FileRecord | null; solutionComment: string };
  solution: { content: SolutionContent };
  /**
   * When the child has solved its latest cards on the device that asks, in milliseconds. No two cards have the same
   * moment: the device finds out by it which of them don't count towards a present yet.
   */
  solvedHere: number[];
  /** The card of the track that this answer has finished, with the stars that the last card of a lesson pays. */
  finishedCard: { stars: number } | null;
  /** All stars that the child has earned, with those of this answer. */
  starsInAll: number;
}

/** One line of a child's statistics. */
export interface PassingStatsRecord {
  problemId: number;
  threadId: number;
  amountOfMistakes: number;
  retriesAvailable: number;
  /** Moment with its offset. */
  finishedAt: string;
}

/** A problem that a child has finished, for the parents' list of a day. */
export interface DayPassingRecord {
  id: number;
  amountOfMistakes: number;
  /** Moment with its offset. */
  finishedAt: string;
  problem: {
    id: number;
    name: string;
    preview: { id: number; url: string };
    threads: { id: number; name: string; topicId: number }[];
  };
}

/** A file or text that the app loads before it shows the problem. */
export interface HintRecord {
  id: number;
  type: 'image' | 'theory' | 'animation' | 'sound' | 'graphicContent';
  link: string;
  purpose?: 'variant' | 'content';
  previewLink?: string;
}

export interface CategoryRecord {
  id: number;
  name: string;
  color: string;
  icon: number;
  weight: number;
  isEnabled: boolean;
  isNew: boolean;
  isMixedCourse: boolean;
  isComingSoon: boolean;
  progress: number;
  totalCompleted: number;
  totalMistakes: number;
  totalGiveUp: number;
  totalProblems: number;
  preview?: FileRecord;
  view?: { courseImage?: FileRecord };
  childCategories?: CategoryRecord[];
}
