import { ANSWER_PATIENCE_MS } from '#/core/http/requestOptions';
import { waitAtMost } from '#/core/utilities/waitAtMost';
import { captureException } from '#/platform/crashReports';

/**
 * Notes that something is missing as soon as its load fails or takes long, and that it isn't when it has come after
 * all. Tells whether it has come.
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
