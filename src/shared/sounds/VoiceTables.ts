import type { OpenSource } from '../AssetsService';

export type VoiceMap =
  'cabinetSounds' | 'trainingSounds' | 'abSounds' | 'collectionsSounds' | 'digitsSounds' | 'shapesSounds';

/** The recordings of one language by what they say. */
export type VoiceTables = Record<VoiceMap, Record<string, OpenSource>>;
