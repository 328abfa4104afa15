/*
 * Italian names for the two places of the glade.
 */
import type { Translations } from '../Translations';

export const glade: Translations['glade'] = { glade: { forest: 'Bosco', stage: 'Parco giochi' } };
