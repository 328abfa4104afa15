import { Analytics } from '#/core/analytics/Analytics';
import { getStoreAttribution } from '#/platform/attribution';
import { deviceInfo } from '#/platform/deviceInfo';
import { keyValueStore } from '#/platform/keyValueStore';

const SENT_KEY = 'ATTRIBUTION_SENT_STORAGE_KEY';
const TOKEN_PREFIX = 'token=';
const MAX_ATTEMPTS = 3;
const PAUSE_MS = 5000;

/** Reports once per installation how the app was found in the store. */
export const AttributionService = new (class AttributionService {
  async processAttribution(): Promise<void> {
    if (deviceInfo.platform !== 'ios') return;
    try {
      if (await keyValueStore.getItem(SENT_KEY)) return;
      const answer = await getStoreAttribution();
      if (!answer) return;
      if (answer.startsWith(TOKEN_PREFIX)) await this.fetchAttribution(answer.slice(TOKEN_PREFIX.length));
      else await report({ oldAttribution: answer });
    } catch {
      // The next start tries again.
    }
  }

  async fetchAttribution(token: string, attempt = 1): Promise<void> {
    const address = process.env.EXPO_PUBLIC_AD_ATTRIBUTION_URL;
    if (!address || attempt > MAX_ATTEMPTS) return;
    const response = await fetch(`${address}/api/v1/`, {
      method: 'POST',
      headers: { 'Content-Type': 'text/plain' },
      body: token,
    });
    if (response.status < 400) {
      await report({ newAttribution: await response.json() });
      return;
    }
    // If these attempts fail, too, the next start tries again.
    setTimeout(() => this.fetchAttribution(token, attempt + 1).catch(() => {}), PAUSE_MS);
  }
})();

async function report(params: Record<string, unknown>): Promise<void> {
  Analytics.reportEvent('apple_attribution', params);
  await keyValueStore.setItem(SENT_KEY, '1');
}
