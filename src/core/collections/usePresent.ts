import { useQuery } from '@tanstack/react-query';
import { useAppSelector } from '#/core/store/appStore';
import {
  canWinPresents,
  forceComplete,
  forgetPresents,
  markComplete,
  openSticker,
  presentRecord,
  receive,
  setNextActiveSticker,
  updateConfig,
} from './present';

/** The present that solved cards fill, and the stickers won with earlier ones. */
export function usePresent() {
  const canWin = useAppSelector(canWinPresents);
  const { data } = useQuery({ queryKey: presentRecord.queryKey, queryFn: presentRecord.read });
  return {
    /** Nothing while presents are off, unless a won sticker still waits to be revealed. */
    config: canWin || data?.stickers.length ? data : undefined,
    markComplete,
    forceComplete,
    updateConfig,
    receive,
    openSticker,
    setNextActiveSticker,
    hardReset: forgetPresents,
  };
}

/** Stickers that the collection's tab tells of: the one in a full present isn't the child's yet. */
export function useStickersCount(): number {
  const { config } = usePresent();
  if (!config) return 0;
  const { completed, required, stickers } = config;
  return completed === required ? Math.max(stickers.length - 1, 0) : stickers.length;
}
