import { useIsFocused } from '@react-navigation/native';
import type { CollectionCard } from '#/core/collections/CollectionCard';
import { isFull } from '#/core/collections/presentRules';
import { useColoringReward } from '#/core/collections/useColoringReward';
import { usePresent } from '#/core/collections/usePresent';
import { getUserPads } from '#/core/launchers/getUserPads';
import { useAppSelector } from '#/core/store/appStore';
import { isOnePuzzleInBlock } from '#/core/training/isOnePuzzleInBlock';

/** What lies in the full present: a sticker card or a colouring page. */
export interface Reward {
  key: string;
  card?: CollectionCard;
  padId?: number | string;
}

/** The reward that the child may take out now. */
export function useReadyReward(): Reward | undefined {
  const { config: present } = usePresent();
  const { config: pages } = useColoringReward();
  const playsAllAtOnce = useAppSelector(isOnePuzzleInBlock);
  const collections = useAppSelector(state => state.global.collections);
  // Behind another screen the child would hear the present, but not see it.
  if (!useIsFocused()) return undefined;

  if (!playsAllAtOnce && pages && isFull(pages)) {
    const page = pages.pendingEntities.at(-1);
    const pad = getUserPads().find(({ id }) => Number(id) === page);
    if (pad) return { key: `page ${pad.id}`, padId: pad.id };
  }
  if (present && isFull(present)) {
    const sticker = present.stickers.at(-1);
    const card = collections.flatMap(({ cards }) => cards).find(({ id }) => id === sticker);
    if (card) return { key: `sticker ${card.id}`, card };
  }
  return undefined;
}
