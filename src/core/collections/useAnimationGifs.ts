import { type UseQueryResult, useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { GifsService } from '#/core/training/GifsService';
import type { AnimationSectionRecord } from '#contract/collection';
import { AnimationSectionApi } from './AnimationSectionApi';

/** The reward clips by section. The clips shown after solved blocks are chosen out of them, too. */
export function useAnimationGifs(): UseQueryResult<AnimationSectionRecord[]> {
  const query = useQuery({
    queryKey: ['animation-sections'],
    queryFn: () => AnimationSectionApi.list({ withAnimations: true }),
  });

  const { data } = query;
  useEffect(() => {
    if (!data || GifsService.getGifsAnimationsToShow().length > 0) return;
    // Without a choice the blocks simply end without a clip.
    GifsService.configure(data).catch(() => {});
  }, [data]);

  return query;
}
