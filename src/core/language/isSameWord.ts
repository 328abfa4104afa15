/**
 * Does the typed text match the word that was asked for, whatever its letter case and the blanks around it?
 *
 * Turkish has an i with and one without a dot, in both cases, and a screen may show "Onaylıyorum" or "Sil" in capitals:
 * going through capitals joins i and ı, and the dot that "İ" leaves behind is dropped.
 */
export function isSameWord(typed: string, expected: string): boolean {
  return simplify(typed) === simplify(expected);
}

function simplify(word: string): string {
  return word.normalize('NFC').trim().toUpperCase().toLowerCase().replaceAll('\u0307', '');
}
