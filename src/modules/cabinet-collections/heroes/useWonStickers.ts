import { useEffect, useEffectEvent, useState } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import type { Collection } from '#/core/collections/Collection';
import { CollectionCard } from '#/core/collections/CollectionCard';
import { openRevealedStickers } from '#/core/collections/present';
import { usePresent } from '#/core/collections/usePresent';

const { BOUGHT } = CollectionCard.CARD_STATE;

/** A look at the strip before it moves. */
const LOOK = 500;
/** It has arrived when it stands still for so long. */
const STILL = 150;

/** A countdown shows its 0 for so long. */
const ZERO = 1000;

/** Brings the child to each sticker it has won, one after another, and lets it drop in there. */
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
        // The next visit tells the server.
      });
    }
  }, [isReady]);

  useEffect(() => {
    if (heroes.length > 0) setNextActiveSticker();
  }, [heroes, setNextActiveSticker]);

  // What was bought drops in when its time has come, wherever the strip stands.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the one after it is waited for when this one is revealed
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
    /** The strip stands still until the child has seen them all. */
    isLocked: isReady && activeId !== 0,
    revealedId,
    finishReveal: (card: CollectionCard) => {
      card.markRevealed();
      setRevealedId(undefined);
      setNextActiveSticker();
      openSticker(card.id).catch(() => {
        // It stays among the won ones, and the next visit tells the server.
      });
    },
  };
}
