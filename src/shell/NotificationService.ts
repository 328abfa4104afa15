/*
 * Copies the unread count from `updateCounts` socket messages into the store; a missing count
 * becomes 0.
 */
import { webSocketClient } from '#/core/http/webSocketClient';
import { appStore } from '#/core/store/appStore';
import { setNotificationsCount } from '#/core/store/globalActions';

/** Keeps the count of unread messages. */
export const NotificationService = new (class NotificationService {
  watch(): void {
    webSocketClient.listen('updateCounts', ({ messagesApp }) => {
      appStore.dispatch(setNotificationsCount(messagesApp ?? 0));
    });
    // Asked for after the listener is in place, so the answer can't slip past it.
    webSocketClient.sendRequest('updateCounts');
  }
})();
