import type { PushListener, PushPermission } from './push';

/** Browsers show the question only after a touch. */
export const ASKS_UNTOUCHED = false;

/** Nobody sends anything to a browser: only phones have an id to send to. */
export function startPush(_listener: PushListener): () => void {
  return () => {};
}

export async function getPushId(): Promise<string | null> {
  return null;
}

const PERMISSIONS = { default: 'denied', granted: 'granted', denied: 'blocked' } as const;

export async function getPushPermission(): Promise<PushPermission> {
  return 'Notification' in window ? PERMISSIONS[Notification.permission] : 'unavailable';
}

export async function askForPushPermission(): Promise<PushPermission | undefined> {
  return 'Notification' in window ? PERMISSIONS[await Notification.requestPermission()] : undefined;
}
