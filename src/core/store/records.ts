import type { Dayjs } from 'dayjs';
import type { File } from '#/core/content/File';

/** A level of the one-line game. */
export interface Level {
  id: number;
  preview: File;
  path: File;
  userStat: { completed: boolean };
  boxState: number;
  index: number;
  nextLevel?: Level;
  changeState(state: number): void;
  setIndex(index: number): void;
  setNextLevel(level: Level): void;
  subscribe(name: 'state:change', listener: (state: number) => void): () => void;
}

/** What a dress-up character wears. Items are keys of the game's tables. */
export interface DressUpSkin {
  hair: number | null;
  bag: number | null;
  beard: number | null;
  glasses: number | null;
  hat: number | null;
  jacket: number | null;
  pants: number | null;
  scarf: number | null;
  shoes: number | null;
  background: number;
  hairColor: string;
  beardColor: string;
  skinColor: string;
}

export type PetKey = 'cat' | 'dog' | 'unicorn';

/** A pet's needs, each 0 to 100. */
export interface TamagotchiStats {
  food: number;
  purity: number;
  sleep: number;
  education: number | null;
  isSleeping: boolean;
  /** Milliseconds since 1970. */
  lastAccrual: number;
}

/** One day of the child's active time; a day without any has no `durationStats`. */
export interface DailyActivity {
  /** "YYYY-MM-DD". */
  date: string;
  duration: number;
  /** Seconds by kind of activity. */
  durationStats: Record<string, number> | null;
}

export interface DailyGoalState {
  id: number;
  /** "YYYY-MM-DD". */
  date: string;
  isAchieved: boolean;
}

/** The parent zone's month calendar. */
export interface CalendarInfo {
  /** The selected day; its month is the one that is shown. */
  date: Dayjs | null;
  dailyActivities: DailyActivity[];
  dailyGoalStates: DailyGoalState[];
  isLoading: boolean;
  /** The day whose month couldn't be loaded last. */
  failedDate: Dayjs | null;
  selectedDayState: DailyActivity | null | undefined;
}

export interface ActiveSound {
  name: string;
  group: string;
}

/** What the child earned since the app came to the foreground. */
export interface SessionAwards {
  stars: number;
  cards: number;
  achievements: number;
  animations: number;
}

export interface AnalyticsPreferences {
  /** The parent's daily limit in milliseconds; 0 is none. */
  maxActiveTime: number;
}
