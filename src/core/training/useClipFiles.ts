import { queryOptions, useQuery } from '@tanstack/react-query';
import type { Animation } from '#/core/content/Animation';
import { queryClient } from '#/core/http/queryClient';
import { AnimationService } from './AnimationService';

const isPacked = ({ localVideoPath }: Animation) => localVideoPath !== '';

const filesOf = ({ id, previewUrl, file }: Animation) =>
  queryOptions({
    queryKey: ['clip-files', id],
    queryFn: () => AnimationService.preload(id, previewUrl, file?.url ?? ''),
  });

/** Addresses of a clip's picture and video that the device can show; `undefined` while they are loading. */
export function useClipFiles(clip: Animation, isShown = true) {
  const { localImagePath, localVideoPath } = clip;
  const { data } = useQuery({ ...filesOf(clip), enabled: isShown && !isPacked(clip) });
  return isPacked(clip) ? { localImagePath, localVideoPath } : data;
}

/** Loads the files of a clip ahead, so that it can play as soon as the child wins it. */
export async function preloadResultMedia(clip: Animation | null | undefined): Promise<void> {
  if (clip && !isPacked(clip)) await queryClient.prefetchQuery(filesOf(clip));
}

/** Deletes the files of a clip that doesn't play, so that they are loaded again when it is shown the next time. */
export function forgetClipFiles(clip: Animation): void {
  AnimationService.forget(clip.id);
  queryClient.removeQueries({ queryKey: filesOf(clip).queryKey });
}
