/**
 * Push notifications travel through a vendor. That takes an account and the vendor's module; this build has neither, so
 * the child's device never asks for the permission.
 */
export interface PushListener {
  /** The vendor has an id, or a new one, for this installation. */
  onId(pushId: string): void;
  /** A notification was opened; `data` is what its sender put into it. */
  onOpened(data: { request_id?: string }): void;
}

/** "granted", "denied" (can still be asked for), "blocked" or "unavailable". */
export type PushPermission = 'granted' | 'denied' | 'blocked' | 'unavailable';

export function startPush(_listener: PushListener): void {}

export async function getPushId(): Promise<string | null> {
  return null;
}

export async function getPushPermission(): Promise<PushPermission> {
  return 'unavailable';
}

/** Shows the system's question; nothing comes back where the system doesn't ask. */
export async function askForPushPermission(): Promise<boolean | undefined> {
  return undefined;
}
