export interface NamesRecord {
  first: string;
  last: string;
  middle: string;
}

/** Another child of the same account. */
export interface PupilRecord {
  userId: number;
  username: string;
  name: string;
  names: NamesRecord;
  avatar: string;
  avatarBorderUrl: string | null;
  stars: number;
  targetLessons: number;
}

export interface AudioSettings {
  /** Narration of puzzles starts by itself. */
  autoplay: boolean;
  sound: boolean;
  music: boolean;
  appMusic: boolean;
}

export interface UserExperiments {
  mobile: {
    theme?: string;
    withAutoAnswer?: boolean;
    quizzesV2?: boolean;
    returnToOnboarding?: boolean;
    randomArtPictureOrder?: boolean;
    isOrvinVisible?: boolean;
  };
  kOnePuzzleInBlock?: boolean;
  [name: string]: unknown;
}

/** The signed-in child as the server tells it. */
export interface ProfileRecord {
  userId: number;
  username: string;
  email: string;
  name: string;
  names: NamesRecord;
  displayName: string;
  avatar: string;
  avatarBorderUrl: string | null;
  locale: string;
  role: string;
  perms: string[];
  targetLessons: number;
  goal: number;
  gradeId: number | null;
  stars: number;
  starsOnBalance: number;
  completedChapters: number;
  completedProblems: number;
  cardId: number | null;
  /** A device account that no e-mail or sign-in protects yet. */
  anonymous: boolean;
  globalPopup: { saveProgress?: boolean; socialNetworkIsAttached?: boolean };
  socialNetworks: { name: string }[];
  availableUsers: PupilRecord[];
  region: { id: number; countryCode: string };
  cityCode: string;
  cityOther: string;
  timezone: string;
  audio: AudioSettings;
  withProblemsTextsApp: boolean;
  webAutoAnswerEnabled: boolean;
  experiments: UserExperiments;
  registrationType: number;
  devices: string[];
}

export interface MultiSettingsRecord {
  socials: { name: string; isAttached: boolean }[];
  users: { userId: number; isAllowedToResetProgress: boolean }[];
}

/** Refusals of a form, by field and reason; the text is ready to be shown. */
export type ErrorMessages = Record<string, Record<string, string>>;

export interface AvatarRecord {
  id: number;
  ownerId: number;
  status: number;
  url: string;
}

export interface AvatarBorderRecord {
  id: number;
  /** User level from which the border can be worn. */
  level: number;
  url: string;
}

export interface AvatarsRecord {
  userIdsAvailableAvatars: Record<
    string,
    { availableAvatars: AvatarRecord[]; selectedAvatarId: number | null; selectedAvatarBorderId: number | null }
  >;
  defaultAvatars: AvatarRecord[];
  defaultAvatarBorders: AvatarBorderRecord[];
}
