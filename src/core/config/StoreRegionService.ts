import { keyValueStore } from '#/platform/keyValueStore';
import { getStoreCountryCode } from '#/platform/storePrompt';
import { LanguageService } from '../language/LanguageService';

const STORE_COUNTRY_CODE_STORAGE_KEY = 'STORE_COUNTRY_CODE_STORAGE_KEY';

/** The country of the person's store account, which can differ from the device's. */
export const StoreRegionService = new (class StoreRegionService {
  /** Empty until the store has told it. */
  countryCode = '';

  async getStoreCountryCode(): Promise<string> {
    if (this.countryCode) return this.countryCode;
    try {
      const stored = await keyValueStore.getItem(STORE_COUNTRY_CODE_STORAGE_KEY);
      const countryCode = stored || (await getStoreCountryCode());
      if (!countryCode) return LanguageService.getDeviceRegion();
      this.countryCode = countryCode;
      if (!stored) await keyValueStore.setItem(STORE_COUNTRY_CODE_STORAGE_KEY, countryCode);
      return countryCode;
    } catch {
      // The device's region stands in until the store answers.
      return this.countryCode || LanguageService.getDeviceRegion();
    }
  }
})();
