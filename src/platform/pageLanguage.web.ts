/** Screen readers choose their voice by it, and Turkish has capitals of its own: "iki" becomes "İKİ". */
export function setPageLanguage(code: string): void {
  document.documentElement.lang = code;
}
