import type { Passing } from '#/core/content/Passing';
import { deviceEvents } from '#/core/deviceEvents';
import { appStore } from '#/core/store/appStore';
import { BlockService } from './BlockService';
import { getStatus } from './getStatus';

const getTraining = () => appStore.getState().training;

/** Sends the current answer; gives the verdict if the child still looks at its problem. */
export async function sendAnswer(answer: Passing, tenant: string | undefined, leave: () => void) {
  try {
    const judged = await BlockService.applyAnswer(tenant);
    return judged && getTraining().problem?.id === judged.problemId ? judged : undefined;
  } catch (error) {
    // Any other failure leaves the answer as it is, and the next press sends it again.
    if (getStatus(error) === 409) {
      if (getTraining().passing === answer) leave();
      deviceEvents.emit('refresh-course', undefined);
    }
    return undefined;
  }
}
