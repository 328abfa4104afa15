import type { User } from '#/core/account/User';
import { Storage } from '#/core/storage/Storage';
import { getExperimentValue } from '#/core/store/selectors';

/** A picture of lines that the child colours. */
export interface Contour {
  id: number | string;
}

interface Theme {
  art: { contours: Contour[] };
}

const toContour = (number: number): Contour => ({ id: String(number).padStart(5, '0') });

/** The id of the blank sheet, the last of the contours in every theme. */
export const BLANK_PAD_ID = 99999;

const CONTOURS: Contour[] = [...Array.from({ length: 77 }, (_, index) => toContour(index + 1)), { id: BLANK_PAD_ID }];

const DEFAULT_THEME: Theme = { art: { contours: CONTOURS } };

const THEMES: Record<string, Theme> = {
  default: DEFAULT_THEME,
  newYear: DEFAULT_THEME,
  halloween: { art: { contours: [...[78, 79, 80].map(toContour), ...CONTOURS] } },
};

const readPath = (theme: Theme | undefined, path: string): unknown =>
  path.split('.').reduce<unknown>((value, name) => (value as Record<string, unknown> | undefined)?.[name], theme);

/** Seasonal looks and contents. */
export const ThemeService = new (class ThemeService {
  /** A theme that this device shows instead of the user's. */
  localTheme: string | null = null;

  async configure(): Promise<void> {
    this.localTheme = (await Storage.getItem<string>('localThemeStorageKey')) ?? this.localTheme;
  }

  getThemeFieldByUser(user: User | null, path: 'art.contours'): Contour[];
  getThemeFieldByUser(user: User | null, path: string): unknown;
  getThemeFieldByUser(user: User | null, path: string): unknown {
    const name = getExperimentValue('halloweenSale') ? 'halloween' : this.getThemeName(user);
    return readPath(THEMES[name ?? ''], path) ?? readPath(DEFAULT_THEME, path);
  }

  isActiveTheme(user: User | null, theme: string): boolean {
    return this.getThemeName(user) === theme;
  }

  private getThemeName(user: User | null): string | undefined {
    return this.localTheme || user?.experiments.mobile.theme;
  }
})();
