import type { FileRecord } from '#contract/file';
import { File } from './File';
import { mediaCache } from './mediaCache';

/**
 * A picture of a problem. Svg pictures are asked from the server as ready pixels; the preloader keeps the address of
 * the prepared picture in the cache, under the original address and what the picture is for.
 */
export function cachedFile(record: FileRecord, purpose: 'content' | 'variant'): File {
  const prepared = mediaCache.get(`${record.url}?purpose=${purpose}`);
  return new File(typeof prepared === 'string' && prepared ? { ...record, url: prepared } : record);
}
