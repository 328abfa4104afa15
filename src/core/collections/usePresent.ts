import { useQuery } from '@tanstack/react-query';
import { useAppSelector } from '#/core/store/appStore';
import {
  canWinPresents,
  forceComplete,
  forgetPresents,
  hasAllStickers,
  markComplete,
  openSticker,
  presentRecord,
  receive,
  setNextActiveSticker,
  updateConfig,
} from './present';
import { isFull } from './presentRules';

/** The present that solved cards fill, and the stickers won with earlier ones. */
export function usePresent() {
  const canWin = useAppSelector(canWinPresents);
  const hasAll = useAppSelector(hasAllStickers);
  const { data } = useQuery({ queryKey: presentRecord.queryKey, queryFn: presentRecord.read });
  return {
    /** `undefined` when the child can win no presents, unless a won sticker still waits to be revealed. */
    config: canWin || data?.stickers.length ? data : undefined,
    /** The child has taken the last sticker out of its present: solved cards fill no other. */
    isOver: hasAll && !(data && isFull(data)),
    markComplete,
    forceComplete,
    updateConfig,
    receive,
    openSticker,
    setNextActiveSticker,
    hardReset: forgetPresents,
  };
}

/**
 * How many won stickers the tab of the collections shows. The one in a full present doesn't count until it is opened.
 */
export function useStickersCount(): number {
  const { config } = usePresent();
  if (!config) return 0;
  const { completed, required, stickers } = config;
  return completed === required ? Math.max(stickers.length - 1, 0) : stickers.length;
}
