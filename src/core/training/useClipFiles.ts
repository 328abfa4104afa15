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

/** The picture and the video of a clip as the device can show them; nothing while they are on their way. */
export function useClipFiles(clip: Animation, isShown = true) {
  const { localImagePath, localVideoPath } = clip;
  const { data } = useQuery({ ...filesOf(clip), enabled: isShown && !isPacked(clip) });
  return isPacked(clip) ? { localImagePath, localVideoPath } : data;
}

/** So that a clip can play as soon as it is won. */
export async function preloadResultMedia(clip: Animation | null | undefined): Promise<void> {
  if (clip && !isPacked(clip)) await queryClient.prefetchQuery(filesOf(clip));
}

/** A clip that doesn't play comes anew with the next visit. */
export function forgetClipFiles(clip: Animation): void {
  AnimationService.forget(clip.id);
  queryClient.removeQueries({ queryKey: filesOf(clip).queryKey });
}
