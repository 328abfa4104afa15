import type { UserExperiments } from './profile';

/*
 * What families get. The backend reads these tables whenever an app asks, so that a change reaches all children, also
 * those of long ago. What is off says why, unless it excludes what stands beside it.
 */

/** Told with the app's configuration. */
export const APP_EXPERIMENTS = {
  // How solved cards are rewarded: one of these, or the child's `kOnePuzzleInBlock`.
  /** Ticks in a column beside the track become a present with a sticker. */
  presentFunctionality: true,
  /** Presents lie on the track, between the cards. */
  rewardsInLevelTrack: false,
  /** Colouring pages are won; with the others they all lie ready. */
  coloringAsReward: false,

  // Where the logic track lies: one of these.
  /** On a ground of its own colour for each lesson. */
  KLogicTabBGColorChange: true,
  /** In three worlds: forest, moon and ocean. */
  dashboardLogicThreeBG: false,

  // Which clips reward puzzles.
  /** One after each card, in place of those that every third card ends with: thirty cards take a third longer. */
  kGifEveryBlock: false,

  // Entries above the track.
  /** Worksheets to print. */
  kPrintables: true,
  /** All categories, beside the child's name; excludes the next. */
  showcasesCategoriesDashboard: true,
  /** All categories, on the right. */
  showcasesCategoriesDashboardV2: false,

  // The first run.
  /** Whose device it is and how it is used: the answers serve statistics alone. */
  kobQuestionsAboutDevice: false,
  /** Asks for reminders at the start, and not among the questions, where a family learns what they are for. */
  enablepushOnStart: false,
  /** Offers the widget for the home screen, which no build carries yet. */
  widgetAndroid: false,

  // Seasonal looks, each for its weeks.
  newYearSale2023: false,
  halloweenSale: false,

  // For some countries.
  /** Offer languages that the list of languages holds back. It holds back none. */
  zhCnLocale: false,
  itLocale: false,
  /** Asks families in Russia for another sign-in than those that may stop there. Nothing here tells who lives there. */
  forceRegisterRuAudience: false,
  /** The same without a way out. */
  forceRegisterRuAudienceWithoutCloseButton: false,

  // For those who make the app.
  /** Opens every gate to parents. */
  noParentGate: false,
  /** Shows ids and lets puzzles be skipped. */
  developerMode: false,
  /** Tells Apple's advertising service about the installation. */
  appleAttribution: false,
};

export type ExperimentName = keyof typeof APP_EXPERIMENTS;

/** Told with the child's profile. */
export const CHILD_EXPERIMENTS = {
  /** All cards of a lesson are played in one go and bring one present: excludes those above. */
  kOnePuzzleInBlock: false,
  mobile: {
    /** Some puzzles of the youngest are little scenes. */
    quizzesV2: true,
    /** Parents may take the arrow away that confirms answers: each then goes out as soon as it is complete. */
    withAutoAnswer: true,
    /** Russian families may tie Orvin to an account that they have, as well as begin one with it. */
    isOrvinVisible: true,
    /** The pictures to colour lie in another order at each visit. A child finds its drawings again where they were. */
    randomArtPictureOrder: false,
    /** A child who never got past the first run sees it again: its parents would answer all questions twice. */
    returnToOnboarding: false,
  },
} satisfies UserExperiments;
