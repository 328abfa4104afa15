import { ApiClient } from '#/core/http/ApiClient';
import { isToken } from '#/core/http/SessionTokens';
import { AUTH_TOKEN_STORAGE_KEY, LAID_ASIDE_STORAGE_KEY, Storage } from '#/core/storage/Storage';
import { captureException } from '#/platform/crashReports';

/** A refresh token that the server refused, or the id of a child whom a parent has signed out. */
type Entry = string | number;

/**
 * Refresh tokens that the server refused. The device keeps them and tries them again later (`bringBack`): the server
 * may only have run on another data folder for a day, and a child whose account was never saved has no other way back.
 *
 * Only a parent ends a session for good. Older tokens of a child who is signed out may still be in the list, but only
 * the server knows whose a token is. `signOut` therefore puts the child's id before them, as the latest entry comes
 * first. When `bringBack` finds a token behind the id of its own child, it deletes the token and goes on.
 */
export const LaidAsideSessions = new (class LaidAsideSessions {
  /** Adds a refused session. Gives false if the device has no room for it. */
  async add(session: string): Promise<boolean> {
    return this.write([session, ...(await this.readWithout(session))]);
  }

  /** Notes that a parent has ended this session, and with it signed out these children. */
  async signOut(session: string, children: readonly number[]): Promise<void> {
    await this.write([...children, ...(await this.readWithout(session, ...children))]);
  }

  /**
   * Makes the latest session that the server knows again the device's own, and gives its token; null if there is none.
   * Leaves out those in `refused`. Fails if the server can't be asked, as the app would register a new family
   * otherwise.
   */
  async bringBack(refused: readonly string[] = []): Promise<string | null> {
    const signedOut = new Set<string>();
    for (const entry of await this.readWithout(...refused)) {
      if (typeof entry === 'number') {
        signedOut.add(String(entry));
        continue;
      }
      const child = await ApiClient.findChild(entry);
      if (child === null) continue;
      if (signedOut.has(child)) {
        await this.remove(entry);
        continue;
      }
      try {
        await Storage.setItem(AUTH_TOKEN_STORAGE_KEY, entry);
        await this.remove(entry);
      } catch (error) {
        // On a full device the session stays in this list, and the next start finds it here again.
        captureException(error);
      }
      return entry;
    }
    return null;
  }

  private async remove(session: string): Promise<void> {
    await this.write(await this.readWithout(session));
  }

  private async readWithout(...unwanted: readonly Entry[]): Promise<Entry[]> {
    try {
      const stored = await Storage.getItem<unknown>(LAID_ASIDE_STORAGE_KEY);
      const entries: Entry[] = Array.isArray(stored)
        ? stored.filter(entry => isToken(entry) || typeof entry === 'number')
        : [];
      return entries.filter(entry => !unwanted.includes(entry));
    } catch (error) {
      // The device's key store can't open the list any more. It counts as empty, or the app could never start again.
      captureException(error);
      return [];
    }
  }

  private async write(entries: Entry[]): Promise<boolean> {
    try {
      await Storage.setItem(LAID_ASIDE_STORAGE_KEY, entries);
      return true;
    } catch (error) {
      captureException(error);
      return false;
    }
  }
})();
