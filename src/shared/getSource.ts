import { AssetsService, type OpenSource, type PackedAssetRef } from './AssetsService';

/** Every form in which the code names a picture or sound. */
export type AnySource = OpenSource | PackedAssetRef | null | undefined;

export const isPackedAssetRef = (source: unknown): source is PackedAssetRef =>
  typeof source === 'object' && source !== null && 'packName' in source && 'fileName' in source;

/** What a view or player can open, or nothing while there is none. */
export function getSource(source: AnySource): OpenSource | undefined {
  if (!source) return undefined;
  if (!isPackedAssetRef(source)) return typeof source !== 'object' || 'uri' in source ? source : undefined;
  const resolved = AssetsService.resolveAsset(source.packName, source.fileName);
  return isPackedAssetRef(resolved) ? undefined : resolved;
}
