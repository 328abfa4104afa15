import { useEffect, useEffectEvent, useState } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import type { Collection } from '#/core/collections/Collection';
import { CollectionCard } from '#/core/collections/CollectionCard';
import { openRevealedStickers } from '#/core/collections/present';
import { usePresent } from '#/core/collections/usePresent';

const { BOUGHT } = CollectionCard.CARD_STATE;

/** Milliseconds for which the child sees the strip before it scrolls to a sticker. */
const LOOK = 500;
/** The strip has arrived at a sticker when it hasn't moved for so many milliseconds. */
const STILL = 150;

/** Milliseconds for which a countdown shows its 0. */
const ZERO = 1000;

/** Scrolls to each sticker that the child has won, one after another, and reveals it. */
export function useWonStickers(
  heroes: readonly Collection[],
  scrollX: SharedValue<number>,
  scrollToCard: (id: number) => void,
) {
  const isReady = heroes.length > 0;
  const { config, setNextActiveSticker, openSticker } = usePresent();
  const [revealedId, setRevealedId] = useState<number>();
  const activeId = config?.activeStickerId ?? 0;
  const goThere = useEffectEvent(scrollToCard);

  useEffect(() => {
    if (isReady) {
      openRevealedStickers().catch(() => {
        // The next visit tries again.
      });
    }
  }, [isReady]);

  useEffect(() => {
    if (heroes.length > 0) setNextActiveSticker();
  }, [heroes, setNextActiveSticker]);

  // Reveals a bought sticker when its countdown is over, even if the strip shows another hero.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of `activeId` starts the timer for the next one
  useEffect(() => {
    const bought = heroes.flatMap(({ cards }) => cards.filter(card => card.getState() === BOUGHT));
    if (bought.length === 0) return;
    const timer = setTimeout(setNextActiveSticker, Math.min(...bought.map(card => card.getTimeLeft())) + ZERO);
    return () => clearTimeout(timer);
  }, [heroes, activeId, setNextActiveSticker]);

  useEffect(() => {
    if (!isReady || !activeId) return;
    let place = Number.NaN;
    let timer = setTimeout(() => {
      goThere(activeId);
      timer = setTimeout(arrive, 2 * STILL);
    }, LOOK);
    const arrive = () => {
      const now = scrollX.get();
      if (now === place) setRevealedId(activeId);
      else timer = setTimeout(arrive, STILL);
      place = now;
    };
    return () => clearTimeout(timer);
  }, [isReady, activeId, scrollX]);

  return {
    /** The child can't scroll the strip until all its new stickers are revealed. */
    isLocked: isReady && activeId !== 0,
    revealedId,
    finishReveal: (card: CollectionCard) => {
      card.markRevealed();
      setRevealedId(undefined);
      setNextActiveSticker();
      openSticker(card.id).catch(() => {
        // The sticker stays in the present's record, so that the next visit tells the server.
      });
    },
  };
}
