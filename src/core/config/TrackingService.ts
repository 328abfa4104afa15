import { ApiClient } from '#/core/http/ApiClient';
import { getStoreUser } from '#/core/store/selectors';
import { ActivityService } from '../analytics/ActivityService';

/** Tells the server the label of the link that the user came by, as soon as a user is known. */
export const TrackingService = new (class TrackingService {
  label: string | undefined;

  setLabel(label: string): Promise<void> {
    this.label = label;
    return this.track();
  }

  async track(): Promise<void> {
    const { label } = this;
    if (!label || !getStoreUser()) return;
    // The label is sent only once, even if that fails.
    this.label = undefined;
    await Promise.all([ApiClient.loadAccessToken(label), ActivityService.sendActivity({ zd: label })]);
  }
})();
