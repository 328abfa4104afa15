import type { ComponentType } from 'react';
import type { ImageRequireSource } from 'react-native';
import type { VariantRecord } from '#contract/problem';
import type { File } from './content/File';
import type { RecordOf, RouteName } from './navigation/routeParams';

/** A game of the app, as its card and its opening need it. */
export interface GameConfig {
  view: { dashboardImage: File; dashboardColor: string; flag?: string };
  name: () => string;
  /** Absent for games that only the web site runs. */
  screen?: RouteName;
  screenParams?: {
    game_name: string;
    topicId: number;
    type?: string;
    locale?: string;
    mode?: string;
    instrument?: string;
  };
  assetPackId?: string;
  isOffline?: boolean;
  /** Voice line played after the game opens. */
  sound?: string;
  topicId?: number;
}

export type GameCatalogue = Readonly<Record<string, (user?: unknown) => GameConfig>>;

/** Pictures of a sticker card that ship with the app: its small and its large one. */
export interface CardArtwork {
  preview: number;
  background: number;
  favorite?: true;
}

/** Drawings of a league: badges for text 12 and 24 high, for the goal notice and for lists, and its large picture. */
export interface LevelPictures {
  image12?: ImageRequireSource;
  image24?: ImageRequireSource;
  imageGoal?: ImageRequireSource;
  imageLeague?: ImageRequireSource;
  league30?: ImageRequireSource;
}

export interface AppParts {
  /** By the level at which the league begins. */
  levelPictures: Readonly<Record<number, LevelPictures>>;
  games: GameCatalogue;
  /** Reward clips kept among the app's assets, by animation id. */
  rewardClips: Readonly<Record<number, { url: string; previewUrl: string }>>;
  loadCardArtwork: () => Promise<Readonly<Record<number, CardArtwork>>>;
  playCabinetSound: (line: { sound: string }) => void;
  /** Items of the tracing games, by list type and, for letters, by locale. */
  loadTraces: (type: string, locale?: string) => Promise<readonly RecordOf<'TraceItem'>[]>;
  /** Answer cards of the hand-built problem scenes, by problem id. */
  sceneVariants: Readonly<Record<number, readonly Partial<VariantRecord>[]>>;
  /** Hand-built scenes that stand in for the usual layout of a problem, by problem id. */
  problemScenes: Readonly<Record<number, ComponentType>>;
  /** Loads what the dashboard shows first, before the child gets there. */
  prepareDashboard: () => Promise<void>;
}

/**
 * What core uses of the storeys above it, which it can't import. `src/app/handOver.ts` fills in some parts before the
 * first screen, `src/app/childParts.ts` the others once a child is signed in. Until then they are empty.
 */
export const appParts: AppParts = {
  levelPictures: {},
  games: {},
  rewardClips: {},
  loadCardArtwork: async () => ({}),
  playCabinetSound: () => {},
  loadTraces: async () => [],
  sceneVariants: {},
  problemScenes: {},
  prepareDashboard: async () => {},
};

export function registerAppParts(parts: Partial<AppParts>): void {
  Object.assign(appParts, parts);
}
