import { ApiClient } from '#/core/http/ApiClient';
import { AUTH_TOKEN_STORAGE_KEY, LAID_ASIDE_STORAGE_KEY, Storage } from '#/core/storage/Storage';
import { captureException } from '#/platform/crashReports';

/**
 * Refresh tokens of children that the server refused, the latest first. It may have run on another data folder for a day:
 * a child that was never saved has no other way back, so only a parent ends a session.
 */
export const LaidAsideSessions = new (class LaidAsideSessions {
  async add(session: string): Promise<void> {
    await this.write([session, ...(await this.read()).filter(other => other !== session)]);
  }

  async remove(session: string): Promise<void> {
    const sessions = await this.read();
    if (sessions.includes(session)) await this.write(sessions.filter(other => other !== session));
  }

  /**
   * For children whom a parent signs out: one that was laid aside and then signed in anew would come back by its older
   * session. Those that the server can't name now stay, as they may be others'.
   */
  async removeOf(children: readonly number[]): Promise<void> {
    for (const session of await this.read()) {
      const child = await ApiClient.findChild(session).catch(() => null);
      if (child && children.includes(Number(child))) await this.remove(session);
    }
  }

  /**
   * Makes the latest one that the server knows again the device's own. Fails while one of them gets no good answer: to
   * go on without it could make a second family.
   */
  async bringBack(refused: readonly string[] = []): Promise<string | null> {
    for (const session of await this.read()) {
      if (refused.includes(session) || (await ApiClient.findChild(session)) === null) continue;
      try {
        await Storage.setItem(AUTH_TOKEN_STORAGE_KEY, session);
        await this.remove(session);
      } catch (error) {
        // On a full device it stays here, where the next start finds it, too.
        captureException(error);
      }
      return session;
    }
    return null;
  }

  private async read(): Promise<string[]> {
    try {
      return (await Storage.getItem<string[]>(LAID_ASIDE_STORAGE_KEY)) ?? [];
    } catch (error) {
      // What the device's key store can't open any more would hold up every start.
      captureException(error);
      return [];
    }
  }

  private write(sessions: string[]): Promise<void> {
    return Storage.setItem(LAID_ASIDE_STORAGE_KEY, sessions);
  }
})();
