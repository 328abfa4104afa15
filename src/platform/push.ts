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

/** The system's question may come while nobody has touched anything yet. */
export const ASKS_UNTOUCHED = true;

/** Listens until the answer is called. */
export function startPush(listener: PushListener): () => void {
  const tellOpened = ({ notification }: NotificationResponse) => {
    clearLastNotificationResponse();
    listener.onOpened(notification.request.content.data ?? {});
  };
  const subscriptions = [
    addPushTokenListener(({ data }) => listener.onId(data)),
    addNotificationResponseReceivedListener(tellOpened),
  ];
  // The one that opened the app came before anybody could listen.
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
    // A build without an account at the phone's maker has none, nor has a phone that never was online.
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
