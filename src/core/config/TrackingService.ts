import { ApiClient } from '#/core/http/ApiClient';
import { getStoreUser } from '#/core/store/selectors';
import { ActivityService } from '../analytics/ActivityService';

/** Tells the server which link brought the user, as soon as there is one. */
export const TrackingService = new (class TrackingService {
  label: string | undefined;

  setLabel(label: string): Promise<void> {
    this.label = label;
    return this.track();
  }

  async track(): Promise<void> {
    const { label } = this;
    if (!label || !getStoreUser()) return;
    // Told once, whatever comes of it.
    this.label = undefined;
    await Promise.all([
      ApiClient.loadAccessToken(label),
      ActivityService.sendActivity(performance.now(), { zd: label }),
    ]);
  }
})();
