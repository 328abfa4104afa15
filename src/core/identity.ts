import type { User } from '#/core/account/User';

/**
 * How records and requests read the user and the device. They can't import the store, which itself imports them:
 * `connectCore` hands these over.
 */
interface Readers {
  /** The signed-in user, or the one whose onboarding runs. */
  getUser: () => User | null;
  getDeviceId: () => Promise<string>;
}

let readers: Readers | undefined;

export function setIdentityReaders(next: Readers): void {
  readers = next;
}

/** The user whom a record is built for. */
export const getCurrentUser = (): User | null => readers?.getUser() ?? null;

/** The installation's own id. */
export const getDeviceId = async (): Promise<string | undefined> => readers?.getDeviceId();
