import { appStore } from '#/core/store/appStore';
import { setNotificationsCount } from '#/core/store/globalActions';
import { webSocketClient } from './webSocketClient';

/** Keeps the count of unread messages. */
export const NotificationService = {
  watch(): void {
    webSocketClient.listen('updateCounts', ({ messagesApp }) => {
      appStore.dispatch(setNotificationsCount(messagesApp ?? 0));
    });
    webSocketClient.sendRequest('updateCounts');
  },
};
