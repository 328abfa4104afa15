import { useQuery } from '@tanstack/react-query';
import type { Animation } from '#/core/content/Animation';
import { queryClient } from '#/core/http/queryClient';
import { AnimationService } from '#/core/training/AnimationService';

const getKey = (clipId: number | string) => ['clip-files', clipId];

/** The picture and the video of a clip as the device can show them; nothing while they are on their way. */
export function useClipFiles(clip: Animation) {
  const { id, previewUrl, file, localImagePath, localVideoPath } = clip;
  const isPacked = localVideoPath !== '';
  const { data } = useQuery({
    queryKey: getKey(id),
    queryFn: () => AnimationService.preload(id, previewUrl, file?.url ?? ''),
    enabled: clip.opened && !isPacked,
  });
  return isPacked ? { localImagePath, localVideoPath } : data;
}

/** A clip that doesn't play comes anew with the next visit. */
export function forgetClipFiles(clip: Animation): void {
  AnimationService.forget(clip.id);
  queryClient.removeQueries({ queryKey: getKey(clip.id) });
}
