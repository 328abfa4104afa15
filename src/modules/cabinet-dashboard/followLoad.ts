import { ANSWER_PATIENCE_MS } from '#/core/http/requestOptions';
import { waitAtMost } from '#/core/utilities/waitAtMost';
import { captureException } from '#/platform/crashReports';

/**
 * Watches a load: calls `note(true)` as soon as it fails or takes long, and `note(false)` when it succeeds, however
 * late. Returns whether it has succeeded.
 */
export async function followLoad(load: Promise<unknown>, note: (isMissing: boolean) => void): Promise<boolean> {
  if (!(await waitAtMost(ANSWER_PATIENCE_MS, load))) note(true);
  try {
    await load;
    note(false);
    return true;
  } catch (error) {
    note(true);
    captureException(error);
    return false;
  }
}
