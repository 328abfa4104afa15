import { useMemo } from 'react';
import { UserAnimationApi } from '#/core/account/UserAnimationApi';
import { useAnimationGifs } from '#/core/collections/useAnimationGifs';
import { useZDQuery } from '#/core/http/useZDQuery';
import { toClipSections } from './clipSections';

/**
 * The clips by section. Each visit asks again which of them the child has won. `sections` is undefined until both
 * answers are there.
 */
export function useClipSections() {
  const sections = useAnimationGifs();
  const won = useZDQuery({ queryKey: ['user-animations'], queryFn: () => UserAnimationApi.list() }, true);
  const data = useMemo(
    () => sections.data && won.data && toClipSections(sections.data, new Set(won.data.map(({ id }) => Number(id)))),
    [sections.data, won.data],
  );
  return {
    sections: data,
    hasFailed: !data && !sections.isFetching && !won.isFetching,
    retry: () => {
      if (!sections.data) sections.refetch();
      if (!won.data) won.refetch();
    },
  };
}
