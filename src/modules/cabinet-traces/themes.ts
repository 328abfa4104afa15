export interface Theme {
  background: string;
  /** The child's ink. */
  ink: string;
  /** The figure before it is traced. */
  guide: string;
  /** The first letter of a caption, on white. */
  initial: string;
}

export const THEMES = {
  yellow: { background: '#FFDC61', ink: '#FF6363', guide: '#F0BF5F', initial: '#FF6363' },
  purple: { background: '#8A78FA', ink: '#7AE7FF', guide: '#7867E2', initial: '#4AB3D4' },
  blue: { background: '#73C8F9', ink: '#FFDF6D', guide: '#5AB3E7', initial: '#F9C43B' },
  green: { background: '#65BA6D', ink: '#FFB762', guide: '#52A559', initial: '#FFB45B' },
  pink: { background: '#FFA0C8', ink: '#8662D3', guide: '#EE84B1', initial: '#8662D3' },
} satisfies Record<string, Theme>;
export type ThemeName = keyof typeof THEMES;

/** The "Ñ", which only the Spanish alphabet has. */
export const EXTRA_LETTER = 'N-es-mx';

/** The colours take turns; the second letter skips one. */
export function getLetterTheme(letter: string): Theme {
  if (letter === EXTRA_LETTER) return THEMES.blue;
  const place = letter.charCodeAt(0) - 'A'.charCodeAt(0);
  return Object.values(THEMES)[place === 0 ? 0 : (place + 1) % 5];
}
