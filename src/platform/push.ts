import {
  addNotificationResponseReceivedListener,
  addPushTokenListener,
  clearLastNotificationResponse,
  getDevicePushTokenAsync,
  getLastNotificationResponse,
  getPermissionsAsync,
  type NotificationPermissionsStatus,
  type NotificationResponse,
  requestPermissionsAsync,
} from 'expo-notifications';
import { Platform } from 'react-native';

export interface PushListener {
  /** The phone's maker has an id, or a new one, for this installation. */
  onId(pushId: string): void;
  /** A notification was opened; `data` is what its sender put into it. */
  onOpened(data: { request_id?: string }): void;
}

/** "granted", "denied" (can still be asked for), "blocked" or "unavailable". */
export type PushPermission = 'granted' | 'denied' | 'blocked' | 'unavailable';

/** Listens until the returned function is called. */
export function startPush(listener: PushListener): () => void {
  const tellOpened = ({ notification }: NotificationResponse) => {
    clearLastNotificationResponse();
    listener.onOpened(notification.request.content.data ?? {});
  };
  const subscriptions = [
    addPushTokenListener(({ data }) => listener.onId(data)),
    addNotificationResponseReceivedListener(tellOpened),
  ];
  // If a notification has opened the app, that was before the listener above was added.
  const opening = getLastNotificationResponse();
  if (opening) tellOpened(opening);
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}

export async function getPushId(): Promise<string | null> {
  try {
    return (await getDevicePushTokenAsync()).data;
  } catch {
    // There is no id in a build without an account with Google or Apple, nor on a phone that was never online.
    return null;
  }
}

const toPermission = ({ status, canAskAgain }: NotificationPermissionsStatus): PushPermission => {
  if (status === 'granted') return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
};

export async function getPushPermission(): Promise<PushPermission> {
  return toPermission(await getPermissionsAsync());
}

/** Shows the system's question; nothing comes back where the system doesn't ask. */
export async function askForPushPermission(): Promise<PushPermission | undefined> {
  if (Platform.OS === 'android' && Number(Platform.Version) < 33) return undefined;
  return toPermission(await requestPermissionsAsync());
}
