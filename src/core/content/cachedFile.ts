import type { FileRecord } from '#contract/file';
import { File } from './File';
import { mediaCache } from './mediaCache';

/**
 * The file of a problem's picture. `PreloadService` lets the server turn svg pictures into pixels, and puts the address
 * of the result into `mediaCache`, under the svg's address and purpose. If it is there, the file gets this address.
 */
export function cachedFile(record: FileRecord, purpose: 'content' | 'variant'): File {
  const prepared = mediaCache.get(`${record.url}?purpose=${purpose}`);
  return new File(typeof prepared === 'string' && prepared ? { ...record, url: prepared } : record);
}
