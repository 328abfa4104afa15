import type { Thread } from '../content/Thread';
import type { VideoMedia } from '../content/Video';

/**
 * Records that a module makes and only its own screens read. The module adds its type here:
 * `declare module './routeParams' { interface ModuleRecords { TraceItem: TraceItem } }`
 */
// biome-ignore lint/suspicious/noEmptyInterface: modules add to it
export interface ModuleRecords {}

export type RecordOf<Name extends string> = Name extends keyof ModuleRecords ? ModuleRecords[Name] : object;

/** Tells a game which card opened it. */
export interface GameRouteParams {
  game_name?: string;
  topicId?: number;
}

export interface TrainingRouteParams {
  blockId?: number;
  eventId?: number;
  topicId?: number;
  problemId?: number;
  threadId?: number;
  exerciseBlockNumber?: number;
  complexity?: number;
  tenant?: string;
  fromPersonal?: boolean;
  trigger?: string;
  autoExerciseItemChange?: boolean;
  updatedAt?: number;
}

/** Entry into a nested stack: one of its screens, with that screen's parameters. */
interface NestedRouteParams {
  screen?: string;
  params?: object;
}

/** Every route that can be reached by name, with what its screen reads. */
export interface RouteParams {
  Content: undefined;
  Login: NestedRouteParams | undefined;
  Developer: NestedRouteParams | undefined;
  Update: undefined;
  SaveAccountScreen: undefined;

  Main: NestedRouteParams | undefined;
  InviteModal: undefined;
  OneLineListScreen: GameRouteParams | undefined;
  OneLineGame: { id: number };
  VideoScreen: { video?: VideoMedia; theme_id?: number; videoId: string | number; itemInternalId?: string | number };
  ChangeRegion: undefined;
  RuRegistration: undefined;
  WhoAreYou: undefined;

  Dashboard: { activeTopicId?: number } | undefined;
  Printables: undefined;
  Categories: NestedRouteParams | undefined;
  Parent: (NestedRouteParams & { trigger?: string }) | undefined;
  TracesListScreen: GameRouteParams & { type: string; locale?: string };
  GladesScreen: GameRouteParams | undefined;
  GladeScreen: { gladeId: number };
  ElementaryMathListScreen: GameRouteParams | undefined;
  CountInOrder: (GameRouteParams & { number?: number }) | undefined;
  CountAndSelect: GameRouteParams | undefined;
  FindTheNumber: undefined;
  Memory: GameRouteParams | undefined;
  Music: GameRouteParams & { mode: string; instrument: string; song?: string };
  Draw: { id: string | number; draw?: string; topicId?: number; gameName?: string };
  Trace: {
    /** Absent: the first of the list. */
    trace?: RecordOf<'TraceItem'>;
    type: string;
    locale?: string;
    topicId?: number;
    gameId?: string;
    goBackOnComplete?: boolean;
  };
  /** Without a word, the game begins with the first. */
  SpellWord: { word?: RecordOf<'SpellWordItem'>; type?: string; topicId?: number; gameId?: string };
  DressUp: (GameRouteParams & NestedRouteParams) | undefined;
  Tamagotchi: (GameRouteParams & NestedRouteParams) | undefined;
  Collections: NestedRouteParams | undefined;
  EventResult: { eventId: number };
  Settings: NestedRouteParams | undefined;
  Training: TrainingRouteParams;
  QuizResult: { thread: Thread };
  BlockResult: { stars?: number; themeId?: number; threadId?: number };
  TimeLimitBlockScreen: { theme_id?: number; trigger?: string } | undefined;
  Profile: { theme_id?: number } | undefined;
}

export type RouteName = keyof RouteParams;

declare global {
  namespace ReactNavigation {
    interface RootParamList extends RouteParams {}
  }
}
