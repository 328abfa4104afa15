import { ApiClient } from '#/core/http/ApiClient';
import type { PlacedItem } from './GladeContent';

/** Glades are kept on the device. The server may still have what was placed when it kept them. */
export class GladeApi {
  static async listItems(gladeId: number): Promise<Partial<PlacedItem>[]> {
    const { data } = await ApiClient.get<{ data?: Partial<PlacedItem>[] }>('/service/training/api/user/glade/item', {
      params: { gladeIds: [gladeId] },
      // A child waits for it with a game that needs no network.
      timeout: 5000,
      retries: 1,
      failOnNetworkError: true,
    });
    return data.data ?? [];
  }

  static async clear(gladeId: number): Promise<void> {
    await ApiClient.post(`/service/training/api/glade/${gladeId}/clear`, undefined, {
      failOnNetworkError: true,
    });
  }
}
