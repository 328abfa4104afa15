import { BOX_STATE } from '#/core/content/boxState';
import type { Exercise } from '#/core/content/Exercise';
import type { ExerciseItem } from '#/core/content/ExerciseItem';
import { Storage } from '#/core/storage/Storage';

const STORAGE_KEY = 'PLAYED_CARD_STORAGE_KEY';

/** Ids of cards. It was a single one once. */
type Stored = string[] | string | null;

const toIds = (stored: Stored): string[] => [stored ?? []].flat();

const change = (next: (ids: string[]) => string[]): Promise<void> =>
  Storage.changeItem<Stored>(STORAGE_KEY, stored => next(toIds(stored)));

/**
 * Cards whose last answer the child gives, until the track has shown them as solved. The server knows only that they
 * are solved, not whether they have brought the child nearer to a present: the app may be closed in between.
 */
export const playedCards = {
  note({ id, boxState }: ExerciseItem): void {
    // A solved card that is played once more earns nothing before its end.
    if (boxState === BOX_STATE.COMPLETED) return;
    change(ids => [...new Set([...ids, id])]).catch(() => {
      // Then it counts as long as the app stays open.
    });
  },

  forget({ id }: ExerciseItem): void {
    change(ids => ids.filter(other => other !== id)).catch(() => {
      // At worst the track shows it twice.
    });
  },

  /** In an exercise that was just loaded, cards are about to be shown as solved if the child hasn't seen that. */
  async resume({ exercise }: Exercise): Promise<void> {
    const ids = toIds(await Storage.getItem<Stored>(STORAGE_KEY));
    for (const card of exercise) {
      if (card.boxState !== BOX_STATE.COMPLETED || !ids.includes(card.id)) continue;
      card.boxState = BOX_STATE.AVAILABLE;
      card.shouldChangeState = true;
    }
  },
};
