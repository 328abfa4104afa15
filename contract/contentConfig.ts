/** A league: the name and colours of all levels from `level` to the next league. */
export interface NamedLevelRecord {
  level: number;
  name: string;
  backgroundColor: string;
  borderColor: string;
  cardColor: string;
  icon: string;
}

export interface TargetLessonConfig {
  /** Locales for which the age level is hidden. */
  excludeForLocales: string[];
  grades: number[];
  complexities: number[];
}

export interface ContentConfigRecord {
  revision: string;
  levels: { starsPerLevel: number; namedLevels: NamedLevelRecord[] };
  targetLessons: Record<string, TargetLessonConfig>;
}

export interface RatingSettingsRecord {
  seasons: { current: { rewards: { type: string; params: { id: number } }[] } };
}
