import { BOX_STATE } from '#/core/content/boxState';
import type { Exercise } from '#/core/content/Exercise';
import type { ExerciseItem } from '#/core/content/ExerciseItem';
import { Storage } from '#/core/storage/Storage';

const PLAYED_CARD_STORAGE_KEY = 'PLAYED_CARD_STORAGE_KEY';

/**
 * The card that the child answers, until the track has shown it as solved. The server knows only that it is solved, not
 * whether it has brought the child nearer to a present: the app may be closed in between.
 */
export const playedCard = {
  note(card: ExerciseItem): void {
    // A solved card that is played once more earns nothing before its end.
    if (card.boxState === BOX_STATE.COMPLETED) return;
    Storage.setItem(PLAYED_CARD_STORAGE_KEY, card.id).catch(() => {
      // Then it counts as long as the app stays open.
    });
  },

  forget(): void {
    Storage.removeItem(PLAYED_CARD_STORAGE_KEY).catch(() => {
      // At worst the track shows it twice.
    });
  },

  /** In an exercise that was just loaded, the card is about to be shown as solved if the child hasn't seen that. */
  async resume({ exercise }: Exercise): Promise<void> {
    const id = await Storage.getItem<string>(PLAYED_CARD_STORAGE_KEY);
    const card = exercise.find(other => other.id === id);
    if (card?.boxState !== BOX_STATE.COMPLETED) return;
    card.boxState = BOX_STATE.AVAILABLE;
    card.shouldChangeState = true;
  },
};
