import type { UserExperiments } from './profile';

/*
 * Which experiments are on, for all families alike. The backend reads these tables whenever an app asks, so a change
 * also reaches children who registered long ago. The comment on an experiment that is off says why, unless the reason
 * is that another one of its group is on.
 */

/** Sent with the app's configuration. */
export const APP_EXPERIMENTS = {
  // How solved cards are rewarded. Only one of these may be on, or `kOnePuzzleInBlock` in the table below.
  /** Each solved card gives a tick in a column beside the track. A full column is a present with a sticker. */
  presentFunctionality: true,
  /** Presents lie on the track, between the cards. */
  rewardsInLevelTrack: false,
  /** Solved cards win colouring pages. Without this experiment all pages are there from the start. */
  coloringAsReward: false,

  // The ground of the logic track. Only one of these may be on.
  /** Each lesson has its own colour. */
  KLogicTabBGColorChange: true,
  /** Three landscapes: forest, moon and ocean. */
  dashboardLogicThreeBG: false,

  /** A clip after each card, not only after every third. It is off as thirty cards would take a third longer. */
  kGifEveryBlock: false,

  // Buttons above the track.
  /** Opens worksheets to print. */
  kPrintables: true,
  /**
   * Opens all categories; beside the child's name. With `showcasesCategoriesDashboardV2` on, neither button is shown.
   */
  showcasesCategoriesDashboard: true,
  /** The same button on the right. */
  showcasesCategoriesDashboardV2: false,

  // The first run.
  /** Asks whose device it is and how it is used. It is off as the answers would serve statistics alone. */
  kobQuestionsAboutDevice: false,
  /**
   * Asks at each start whether reminders may be sent, and no longer in the first run. It is off as the first run tells
   * what reminders are for.
   */
  enablepushOnStart: false,
  /** Offers a widget for the home screen. It is off as no build contains the widget yet. */
  widgetAndroid: false,

  // Seasonal looks, each for its weeks.
  newYearSale2023: false,
  halloweenSale: false,

  // For some countries.
  /** These offer a language that the backend's list has disabled. They are off as it has disabled none. */
  zhCnLocale: false,
  itLocale: false,
  /**
   * Asks families for an e-mail address if their sign-in may stop working in Russia. It is off as the backend doesn't
   * know who lives there.
   */
  forceRegisterRuAudience: false,
  /** Takes the close button from the screen that asks for this address. */
  forceRegisterRuAudienceWithoutCloseButton: false,

  // For those who make the app.
  /** Opens the parental gate without its question. */
  noParentGate: false,
  /** Shows ids and lets puzzles be skipped. */
  developerMode: false,
  /** Tells Apple's advertising service about the installation. */
  appleAttribution: false,
};

export type ExperimentName = keyof typeof APP_EXPERIMENTS;

/** Sent with the child's profile. */
export const CHILD_EXPERIMENTS = {
  /** All cards of a lesson are played in one go and bring one present. It excludes the rewards in `APP_EXPERIMENTS`. */
  kOnePuzzleInBlock: false,
  mobile: {
    /** Some puzzles of the youngest are little scenes. */
    quizzesV2: true,
    /** Parents can switch off the arrow that sends an answer. Each answer is then sent as soon as it is complete. */
    withAutoAnswer: true,
    /** Russian families can add the sign-in "Orvin" to an existing account. They can always begin a new one with it. */
    isOrvinVisible: true,
    /**
     * Shuffles the pictures to colour at each visit. It is off so that children find their drawings where they were.
     */
    randomArtPictureOrder: false,
    /** Repeats the first run until the dashboard was seen. It is off as parents would answer all questions twice. */
    returnToOnboarding: false,
  },
} satisfies UserExperiments;
