import { isToken } from '#/core/http/SessionTokens';
import { AUTH_TOKEN_STORAGE_KEY, Storage } from '#/core/storage/Storage';
import { captureException } from '#/platform/crashReports';

/** The refresh token that the device keeps. A damaged one counts as none, or the splash would never end. */
export async function readAuthToken(): Promise<string | null> {
  try {
    const stored = await Storage.getItem<unknown>(AUTH_TOKEN_STORAGE_KEY);
    return isToken(stored) ? stored : null;
  } catch (error) {
    captureException(error);
    return null;
  }
}
