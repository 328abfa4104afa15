import { ANSWER_PATIENCE_MS } from '#/core/http/requestOptions';
import { waitAtMost } from '#/core/utilities/waitAtMost';
import { captureException } from '#/platform/crashReports';

/**
 * Notes that something is missing as soon as its load fails or takes long, and that it isn't when it has come after
 * all.
 */
export async function followLoad(load: Promise<unknown>, note: (isMissing: boolean) => void): Promise<void> {
  if (!(await waitAtMost(ANSWER_PATIENCE_MS, load))) note(true);
  try {
    await load;
    note(false);
  } catch (error) {
    note(true);
    captureException(error);
  }
}
