/** Phones know the language of an app from their own settings. */
export function setPageLanguage(_code: string): void {}
