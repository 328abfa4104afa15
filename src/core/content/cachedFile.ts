import type { FileRecord } from '#contract/file';
import { File } from './File';
import { mediaCache } from './mediaCache';

/**
 * The file of a problem's picture. `PreloadService` asks the server for svg pictures as pixels, and keeps the address
 * of these pixels in `mediaCache`, under the svg's own address and its purpose. If they are there, the file has their
 * address.
 */
export function cachedFile(record: FileRecord, purpose: 'content' | 'variant'): File {
  const prepared = mediaCache.get(`${record.url}?purpose=${purpose}`);
  return new File(typeof prepared === 'string' && prepared ? { ...record, url: prepared } : record);
}
