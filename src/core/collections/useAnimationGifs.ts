import { type UseQueryResult, useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { GifsService } from '#/core/training/GifsService';
import type { AnimationSectionRecord } from '#contract/collection';
import { AnimationSectionApi } from './AnimationSectionApi';

/** Loads the reward clips by section, and hands them to `GifsService`, which chooses the clips after solved blocks. */
export function useAnimationGifs(): UseQueryResult<AnimationSectionRecord[]> {
  const query = useQuery({
    queryKey: ['animation-sections'],
    queryFn: () => AnimationSectionApi.list({ withAnimations: true }),
  });

  const { data } = query;
  useEffect(() => {
    if (!data || GifsService.getGifsAnimationsToShow().length > 0) return;
    // If this fails, blocks end without a clip.
    GifsService.configure(data).catch(() => {});
  }, [data]);

  return query;
}
