/** The scheme alone also means: open no screen. */
export const DEFAULT_DEEP_LINK_SCHEME = 'zendry-didaru://';

export const ONE_LINK_DOMAIN = process.env.EXPO_PUBLIC_ONE_LINK_DOMAIN ?? '';

export const DEEP_LINK_DOMAINS: readonly string[] = (process.env.EXPO_PUBLIC_DEEP_LINK_DOMAINS ?? '')
  .split(',')
  .filter(Boolean);
