/** What led to an event or a screen, as analytics and route parameters tell it. */
export const ParentGateTriggers = {
  MENU_PARENTS_BUTTON: 'menu_parents_button',
  PARENTS_BUTTON: 'parents_button',
  CHANGE_AGE_BUTTON: 'change_age_button',
  EDIT_PROFILE_BUTTON: 'edit_profile_button',
  DELETE_ACCOUNT_BUTTON: 'delete_account_button',
  TIME_LIMIT_SCREEN: 'time_limit_screen',
  CERTIFICATE_READY_MODAL: 'certificate_ready_modal',
  SIDE_COURSE_RESET_PROGRESS: 'side_course_reset_progress',
  CHANGE_TL_MODAL: 'change_tl_modal',
  TERMS_LINKS_BUTTON: 'terms_links_button',
  ADULT_SCREEN_BUTTON: 'adult_screen_button',
  FORCE_UPDATE: 'force_update',
  ONBOARDING: 'onboarding',
} as const;
export type ParentGateTriggers = (typeof ParentGateTriggers)[keyof typeof ParentGateTriggers];

export const ParentZoneTriggers = {
  TAB: 'tab',
  STATISTICS: 'statistics',
  MENU: 'menu',
  PZ_PROGRAM: 'pz_program',
  CERTIFICATES: 'certificate',
  SETTINGS: 'settings',
  RATING: 'rating',
  PARENT_ZONE: 'pz',
  ACCOUNT_DELETION: 'delete_acc',
} as const;
export type ParentZoneTriggers = (typeof ParentZoneTriggers)[keyof typeof ParentZoneTriggers];

export const OtherTriggers = {
  MENU_EDIT_PROFILE_BUTTON: 'menu_edit_profile_button',
  PARENT_ZONE: 'pz',
  COMPLETE_LEVEL: 'complete_level',
  CHANGE_AGE: 'change_age',
  LIMIT_REACHED: 'limit_reached',
  START_SCREEN: 'start_screen',
  IN_APP: 'in_app',
  NONE: 'none',
  ONBOARDING: 'onboarding',
  DASHBOARD: 'dashboard',
  ONBOARDING_DUO: 'onboarding_duo',
  POPUP: 'popup',
  LEVEL_COMPLETE: 'level_complete',
} as const;
export type OtherTriggers = (typeof OtherTriggers)[keyof typeof OtherTriggers];

export const TRIGGER_FOR_LOGINS = {
  DASHBOARD: 'dashboard',
  SAVE_PROGRESS: 'save_progress',
  LOGIN_SETTINGS: 'login_settings',
  START_SCREEN: 'start_screen',
  SOCIAL_LOGINS: 'social_logins',
  IN_APP: 'in_app',
  RU_REGISTER: 'ru_register',
  UNKNOWN: 'unknown',
} as const;
export type TRIGGER_FOR_LOGINS = (typeof TRIGGER_FOR_LOGINS)[keyof typeof TRIGGER_FOR_LOGINS];

export const REGISTRATION_TYPES = {
  EMAIL: 'email',
  GOOGLE: 'google',
  APPLE: 'apple',
  YANDEX: 'yandex',
  VK: 'vkontakte',
  ORVIN: 'orvin',
} as const;
export type REGISTRATION_TYPES = (typeof REGISTRATION_TYPES)[keyof typeof REGISTRATION_TYPES];

export const ZBasicButtonTypes = {
  PRIMARY: 'primary',
  SECONDARY: 'secondary',
  SECONDARY_WHITE: 'secondaryWhite',
  ATTENTION: 'attention',
  SOCIAL: 'social',
} as const;
export type ZBasicButtonTypes = (typeof ZBasicButtonTypes)[keyof typeof ZBasicButtonTypes];

export const ZBasicButtonSizes = {
  SMALL: 'small',
  REGULAR: 'regular',
  MEDIUM: 'medium',
  LARGE: 'large',
  HUGE: 'huge',
  X_HUGE: 'x_huge',
} as const;
export type ZBasicButtonSizes = (typeof ZBasicButtonSizes)[keyof typeof ZBasicButtonSizes];

export const ZBasicButtonStates = {
  DEFAULT: 'default',
  PRESSED: 'pressed',
  DISABLED: 'disabled',
  LOADING: 'loading',
} as const;
export type ZBasicButtonStates = (typeof ZBasicButtonStates)[keyof typeof ZBasicButtonStates];

export const ActivityType = {
  Course: 'course',
  Game: 'game',
  Video: 'video',
  Logic: 'logic',
  Category: 'category',
} as const;
export type ActivityType = (typeof ActivityType)[keyof typeof ActivityType];

/** What a child's time goes to, as the parent zone sorts it. */
export const InfoTabsNames = {
  LOGIC: 'logic',
  COURSES: 'course',
  GAMES: 'game',
  OTHER: 'other',
} as const;
export type InfoTabsNames = (typeof InfoTabsNames)[keyof typeof InfoTabsNames];
