import { useZDQuery } from '#/core/http/useZDQuery';
import { useAppSelector } from '#/core/store/appStore';
import { useTranslation } from '../language/i18n';
import { isAvailableForTL } from './isAvailableForTL';
import { MaterialApi, type MaterialList, type MaterialType } from './MaterialApi';

/** Worksheets; `filteredMaterials` are those for the child's age. */
export function useMaterials(params: { type?: MaterialType } = {}) {
  const { i18n } = useTranslation();
  const tl = useAppSelector(state => state.course.tl);
  const query = useZDQuery<MaterialList>({
    queryKey: ['materials', params, i18n.language],
    queryFn: () => MaterialApi.getMaterials(params),
    refetchOnMount: 'always',
  });
  const filteredMaterials = (query.data?.data ?? []).filter(({ grades }) => isAvailableForTL(grades, tl));
  return { ...query, filteredMaterials };
}
