import { PRODUCTION_API_URL, STAGING_API_URL } from '#/core/config/editions';
import { keyValueStore } from '#/platform/keyValueStore';

export const API_MODE = { PRODUCTION: 'production', STAGING: 'staging' } as const;
export type ApiMode = (typeof API_MODE)[keyof typeof API_MODE];

const API_MODE_STORAGE_KEY = 'API_MODE';

/** Knows the address of the backend. Ask for it each time and don't keep it, as it can change while the app runs. */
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
    // If this fails, the choice only holds until the app ends.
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
