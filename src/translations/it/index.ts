/*
 * Joins the Italian tables into one object, keyed by namespace; the annotation makes a table left
 * out a type error.
 */
import type { Translations } from '../Translations';
import { cabinet } from './cabinet';
import { course } from './course';
import { glade } from './glade';
import { personal } from './personal';
import { settings } from './settings';
import { shared } from './shared';
import { start } from './start';
import { training } from './training';

export const it: Translations = { start, cabinet, settings, training, personal, course, shared, glade };
