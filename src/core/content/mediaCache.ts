/** What was fetched ahead of display, by address: svg texts, proxied addresses, marks. Lives as long as the app. */
export const mediaCache = new Map<string, unknown>();
