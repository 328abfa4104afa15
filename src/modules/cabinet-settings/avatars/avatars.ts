import { queryOptions } from '@tanstack/react-query';
import { AVATARS_ADDRESS } from '#/core/account/settings';
import { LevelService } from '#/core/config/LevelService';
import { ApiClient } from '#/core/http/ApiClient';
import { modifyUrl } from '#/core/http/modifyUrl';
import { WATCHED } from '#/core/http/requestOptions';
import { loadNewAvatarsBorder } from '#/shell/AvatarBorderService';
import type { AvatarBorderRecord, AvatarRecord, AvatarsRecord } from '#contract/profile';

export type Avatar = AvatarRecord;

/** A border, or the choice of no border, whose id is `null`. */
export type Border = Omit<AvatarBorderRecord, 'id'> & { id: number | null };

const NO_BORDER: Border = { id: null, level: 0, url: '' };

export const isLocked = ({ level }: Border): boolean => level > LevelService.getCurrentUserLevelNumber();

async function loadAvatarSettings(userId: number) {
  const [{ data }, newBorders] = await Promise.all([
    ApiClient.get<AvatarsRecord>(AVATARS_ADDRESS, { ...WATCHED, params: { userIds: [userId] } }),
    loadNewAvatarsBorder(),
  ]);
  const { availableAvatars } = data.userIdsAvailableAvatars[userId];
  const withWholeAddress = <Item extends { url: string }>(item: Item): Item => ({ ...item, url: modifyUrl(item.url) });
  return {
    avatars: availableAvatars.map(withWholeAddress),
    borders: [NO_BORDER, ...data.defaultAvatarBorders.map(withWholeAddress)],
    /** Ids of borders that this child has won since the last look. */
    newBorders: newBorders ?? [],
  };
}

/** The avatars and borders that a child can choose from. They're loaded anew each time the choice is opened. */
export const avatarSettingsQuery = (userId: number) =>
  queryOptions({ queryKey: ['avatars', userId], queryFn: () => loadAvatarSettings(userId), gcTime: 0 });
