type Edition = 'ru' | 'cn' | 'world';

const edition = (process.env.EXPO_PUBLIC_EDITION ?? 'ru') as Edition;

export const isRuApp = edition === 'ru';
export const isCnApp = edition === 'cn';

export const BUILD_FLAGS = {
  isRuApp,
  isCnApp,
  FIREBASE_ENABLED: false,
  GOOGLE_SIGN_IN_ENABLED: true,
  APPLE_SIGN_IN_ENABLED: true,
  ONESIGNAL_ENABLED: true,
} as const;

/** The name under which the platform starts the root component. */
export const APP_NAME_RECORD = { name: 'ZendryKids', displayName: 'ZendryKids' } as const;

/** A browser talks to the server that gave it the page. */
const pageOrigin: string = globalThis.location?.origin ?? '';

/** Addresses of the backend: scheme and host, without a final "/". */
export const PRODUCTION_API_URL = process.env.EXPO_PUBLIC_API_URL || pageOrigin;
export const STAGING_API_URL = process.env.EXPO_PUBLIC_STAGING_API_URL || PRODUCTION_API_URL;

/** Address of the web site. On its pages administrators edit puzzles. */
export const WEB_SITE_URL = process.env.EXPO_PUBLIC_WEB_SITE_URL || PRODUCTION_API_URL;

/** Vimeo answers here with the address of a film's stream. "{id}" stands for the film's id. */
export const VIMEO_CONFIG_URL =
  process.env.EXPO_PUBLIC_VIMEO_CONFIG_URL || 'https://player.vimeo.com/video/{id}/config';

/** Where parents write to. */
export const SUPPORT_EMAIL =
  (isRuApp ? process.env.EXPO_PUBLIC_SUPPORT_EMAIL_RU : process.env.EXPO_PUBLIC_SUPPORT_EMAIL) ||
  'support@zendry.example';
