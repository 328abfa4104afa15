/*
 * Posts notification events to the webhook; a failed post rejects to the caller.
 */
import { ApiClient } from '#/core/http/ApiClient';

export const OneSignalApi = {
  async webhook(body: { data: { request_id: string }; event: string; userId?: string }): Promise<void> {
    await ApiClient.post('/one-signal/webhook', body, { saveCase: true, disableTokenInjecting: true });
  },
};
