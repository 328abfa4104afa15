import { PRODUCTION_API_URL, STAGING_API_URL } from '#/core/config/editions';
import { keyValueStore } from '#/platform/keyValueStore';

export const API_MODE = { PRODUCTION: 'production', STAGING: 'staging' } as const;
export type ApiMode = (typeof API_MODE)[keyof typeof API_MODE];

const API_MODE_STORAGE_KEY = 'API_MODE';

/** Which backend the app talks to. Everybody asks for the address when it is needed: it changes at run time. */
export const ApiService = new (class ApiService {
  apiMode: ApiMode = API_MODE.PRODUCTION;
  private chosen = false;

  constructor() {
    this.configure();
  }

  getApiUrl(): string {
    return this.apiMode === API_MODE.STAGING ? STAGING_API_URL : PRODUCTION_API_URL;
  }

  isProduction(): boolean {
    return this.apiMode === API_MODE.PRODUCTION;
  }

  async changeApiMode(mode: ApiMode): Promise<void> {
    this.chosen = true;
    this.apiMode = mode;
    // A device that can't remember the choice still follows it until the app ends.
    await keyValueStore.setItem(API_MODE_STORAGE_KEY, mode).catch(() => {});
  }

  private async configure(): Promise<void> {
    const stored = await keyValueStore.getItem(API_MODE_STORAGE_KEY).catch(() => null);
    if (stored && !this.chosen) this.apiMode = stored as ApiMode;
  }
})();

export function getApiUrl(): string {
  return ApiService.getApiUrl();
}
