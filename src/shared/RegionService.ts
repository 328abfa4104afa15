import type { OpenSource } from './AssetsService';
import { FLAGS } from './flags';

export const RegionService = new (class RegionService {
  /** The flag of a country or region code in any letter case; a neutral one for a code without a flag. */
  getFlagByRegionCountryCode(code?: string | null, size: 24 | 30 = 30): OpenSource {
    const flags = FLAGS[size];
    const key = (code ?? '').toLowerCase();
    return Object.hasOwn(flags, key) ? flags[key] : flags.other;
  }
})();
