import { ApiClient } from '#/core/http/ApiClient';
import { isToken } from '#/core/http/SessionTokens';
import { AUTH_TOKEN_STORAGE_KEY, LAID_ASIDE_STORAGE_KEY, Storage } from '#/core/storage/Storage';
import { captureException } from '#/platform/crashReports';

/** A refresh token, or the id of a child whom a parent has signed out. */
type Entry = string | number;

/**
 * Refresh tokens that the server refused, the latest first. It may have run on another data folder for a day: a child
 * that was never saved has no other way back, so only a parent ends a session. The child's id is then put before the
 * tokens, as only the server knows whose they are, and it may be out of reach: none that follows the id brings the
 * child back.
 */
export const LaidAsideSessions = new (class LaidAsideSessions {
  /** Tells whether the device had room for it. */
  async add(session: string): Promise<boolean> {
    return this.write([session, ...(await this.readWithout(session))]);
  }

  /** A parent has ended the session of these children. */
  async signOut(session: string, children: readonly number[]): Promise<void> {
    await this.write([...children, ...(await this.readWithout(session, ...children))]);
  }

  /**
   * Makes the latest one that the server knows again the device's own. Fails while one of them gets no good answer: to
   * go on without it could make a second family.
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
        // On a full device it stays here, where the next start finds it, too.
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
      // What the device's key store can't open any more would hold up every start.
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
