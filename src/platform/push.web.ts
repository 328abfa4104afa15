import type { PushListener, PushPermission } from './push';

/** Nobody sends anything to a browser: only phones have an id to send to. So parents aren't asked for it, either. */
export function startPush(_listener: PushListener): () => void {
  return () => {};
}

export async function getPushId(): Promise<string | null> {
  return null;
}

export async function getPushPermission(): Promise<PushPermission> {
  return 'unavailable';
}

export async function askForPushPermission(): Promise<PushPermission | undefined> {
  return undefined;
}
