import type { Translations } from '../Translations';

export const glade: Translations['glade'] = { glade: { forest: '森林', stage: '游乐场' } };
