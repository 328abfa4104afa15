import type { Block } from '#/core/content/Block';
import type { BlockProgress } from '#/core/content/BlockProgress';
import { BOX_STATE } from '#/core/content/boxState';
import type { ExerciseItem } from '#/core/content/ExerciseItem';
import { deviceEvents } from '#/core/deviceEvents';
import { getExperimentValue, getStoreUser } from '#/core/store/selectors';
import { BlockApi } from '#/core/training/BlockApi';
import { GifsService } from '#/core/training/GifsService';
import { getStatus } from './getStatus';

export interface FinishedBlock {
  block: Block | null;
  blockProgress: BlockProgress | null;
  /** The card of the track that was played. */
  item: ExerciseItem | null;
  silent?: boolean;
}

/** Marks the played card as solved, and returns the stars that the block has earned. */
export async function completeBlock({ block, blockProgress, item, silent }: FinishedBlock): Promise<{ stars: number }> {
  const user = getStoreUser();
  if (user?.isAllowedQuizEditor()) return { stars: 0 };
  if (item) {
    item.shouldChangeState = true;
    if (user?.experiments.kOnePuzzleInBlock) item.changeState(BOX_STATE.CHANGE_STATE);
  }
  if (silent) return { stars: 0 };

  const completion = block?.id && blockProgress?.id ? askForStars(block.id, blockProgress.id) : { stars: 0 };
  const clip = getExperimentValue('kGifEveryBlock') ? await GifsService.getCurrentGif() : null;
  if (clip) {
    deviceEvents.emit('completeBlock', undefined);
    // If this fails, the clip is shown a second time.
    GifsService.showGif(Number(clip.id)).catch(() => {});
  }
  return completion;
}

/** Asks how many stars the block has earned. The server has booked them with the last answer. */
async function askForStars(blockId: number, progressId: number): Promise<{ stars: number }> {
  try {
    return await BlockApi.store(blockId, progressId);
  } catch (error) {
    if (getStatus(error) === 409) deviceEvents.emit('refresh-course', undefined);
    return { stars: 0 };
  }
}
