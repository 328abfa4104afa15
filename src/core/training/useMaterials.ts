import { useZDQuery } from '#/core/http/useZDQuery';
import { useAppSelector } from '#/core/store/appStore';
import type { MaterialRecord } from '#contract/course';
import { useTranslation } from '../language/i18n';
import { isAvailableForTL } from './isAvailableForTL';
import { keepPicture, SHOWCASE_PICTURE_HEIGHT } from './keepPicture';
import { MaterialApi, type MaterialList, type MaterialType } from './MaterialApi';

async function keepPreview(material: MaterialRecord): Promise<MaterialRecord> {
  const { preview } = material;
  if (!preview?.url) return material;
  return { ...material, preview: { ...preview, url: await keepPicture(preview.url, SHOWCASE_PICTURE_HEIGHT) } };
}

async function loadMaterials(params: object): Promise<MaterialList> {
  const list = await MaterialApi.getMaterials(params);
  return { ...list, data: await Promise.all((list.data ?? []).map(keepPreview)) };
}

/** Worksheets with their pictures on the device; `filteredMaterials` are those for the child's age. */
export function useMaterials(params: { type?: MaterialType } = {}) {
  const { i18n } = useTranslation();
  const tl = useAppSelector(state => state.course.tl);
  const query = useZDQuery<MaterialList>({
    queryKey: ['materials', params, i18n.language],
    queryFn: () => loadMaterials(params),
    refetchOnMount: 'always',
  });
  const filteredMaterials = (query.data?.data ?? []).filter(({ grades }) => isAvailableForTL(grades, tl));
  return { ...query, filteredMaterials };
}
