import { isRuApp, WEB_SITE_URL } from '../config/editions';

/** Begins every link that opens a screen of the app. Alone it is a link that opens none. */
export const DEFAULT_DEEP_LINK_SCHEME = 'zendry-didaru://';

/** Our app for children and the one for grown-ups. */
export const APP_TYPE = { KIDS: 'kids', ADULTS: 'adults' } as const;
export type AppType = (typeof APP_TYPE)[keyof typeof APP_TYPE];

export const APP_DISTRIBUTION_REGION = { RU: 'ru', WORLD: 'world' } as const;
export type AppRegion = (typeof APP_DISTRIBUTION_REGION)[keyof typeof APP_DISTRIBUTION_REGION];

// Sites are given as scheme and host, without a final "/".
export const KIDS_SITE = process.env.EXPO_PUBLIC_KIDS_SITE || WEB_SITE_URL;
const KIDS_SITE_RU = process.env.EXPO_PUBLIC_KIDS_SITE_RU || WEB_SITE_URL;
const ADULTS_SITE = process.env.EXPO_PUBLIC_ADULTS_SITE || WEB_SITE_URL;

/** Sites whose links open the app. */
export const DEEP_LINK_DOMAINS: readonly string[] = isRuApp ? [KIDS_SITE, KIDS_SITE_RU] : [KIDS_SITE];

/** The attribution vendor's site for links into the app. */
export const ONE_LINK_DOMAIN = process.env.EXPO_PUBLIC_ONE_LINK_DOMAIN ?? '';

/** Answers where a short link leads. */
export const LINK_SERVICE_URL = KIDS_SITE_RU;

/** Sites that make short links to our apps. */
export const DEEPLINK_HOST: Record<AppRegion, Record<AppType, string>> = {
  ru: { kids: KIDS_SITE_RU, adults: ADULTS_SITE },
  world: { kids: KIDS_SITE, adults: ADULTS_SITE },
};

/** A setting holds the addresses in Google's and Apple's store, with a blank between them. */
function readStorePages(setting = ''): { android: string; ios: string } {
  const [android = '', ios = ''] = setting.split(' ');
  return { android, ios };
}

/** The apps' pages in the stores. */
export const APP_LINKS = {
  ru: {
    kids: readStorePages(process.env.EXPO_PUBLIC_STORE_PAGES_KIDS_RU),
    adults: readStorePages(process.env.EXPO_PUBLIC_STORE_PAGES_ADULTS_RU),
  },
  world: {
    kids: readStorePages(process.env.EXPO_PUBLIC_STORE_PAGES_KIDS),
    adults: readStorePages(process.env.EXPO_PUBLIC_STORE_PAGES_ADULTS),
  },
};

/** Whether the link leads to the site. A longer host that only begins like the site's is another site. */
export function isOnSite(link: string, site: string): boolean {
  return site !== '' && link.startsWith(site) && /^($|[/?#])/.test(link.slice(site.length));
}
