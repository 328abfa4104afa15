import { ApiClient } from '#/core/http/ApiClient';
import type { PlacedItem } from './GladeContent';

/**
 * What children place in glades is kept on the device. Earlier versions kept it on the server, which may still have it.
 */
export class GladeApi {
  static async listItems(gladeId: number): Promise<Partial<PlacedItem>[]> {
    const { data } = await ApiClient.get<{ data?: Partial<PlacedItem>[] }>('/service/training/api/user/glade/item', {
      params: { gladeIds: [gladeId] },
      // The child waits for this answer, though the game needs no network.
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
