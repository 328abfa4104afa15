import type { Translations } from '../Translations';

export const glade: Translations['glade'] = { glade: { forest: 'Лес', stage: 'Детская площадка' } };
