import type { OpenSource } from '../AssetsService';
import type { VoiceMap, VoiceTables } from './VoiceTables';

/** A language's maps from a key like "en$memory" to its recording. */
export type SoundMaps = Readonly<Record<VoiceMap, Readonly<Record<string, OpenSource>>>>;

export const NO_VOICES: SoundMaps = {
  cabinetSounds: {},
  trainingSounds: {},
  abSounds: {},
  collectionsSounds: {},
  digitsSounds: {},
  shapesSounds: {},
};

/** By the key's prefix: the interface language in camel case. */
const TABLES: Record<string, () => Promise<{ voices: VoiceTables }>> = {
  de: () => import('./voices/de'),
  en: () => import('./voices/en'),
  esMx: () => import('./voices/es-mx'),
  fr: () => import('./voices/fr'),
  pl: () => import('./voices/pl'),
  ptBr: () => import('./voices/pt-br'),
  ru: () => import('./voices/ru'),
  uk: () => import('./voices/uk'),
  zhCn: () => import('./voices/zh-cn'),
};

/** Every recording can also be found by its key with "Opt" at the end, except for the French `abSounds`. */
function withTwins(prefix: string, map: string, table: Record<string, OpenSource>) {
  const hasTwins = !(prefix === 'fr' && map === 'abSounds');
  const entries = Object.entries(table).flatMap(([name, sound]) => {
    const key = `${prefix}$${name}`;
    return hasTwins ? [[key, sound] as const, [`${key}Opt`, sound] as const] : [[key, sound] as const];
  });
  return Object.fromEntries(entries);
}

/** Loads the lines of one language. A language without recordings has none. */
export async function loadSoundMaps(prefix: string): Promise<SoundMaps> {
  const load = TABLES[prefix];
  if (!load) return NO_VOICES;
  const { voices } = await load();
  const maps = Object.entries(voices).map(([map, table]) => [map, withTwins(prefix, map, table)]);
  return Object.fromEntries(maps);
}
