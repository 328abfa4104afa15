import { download, exists } from '#/platform/files';

const running = new Map<string, Promise<void>>();

/** Brings a file to the device unless it is there. Whoever asks meanwhile waits for the same download. */
export function keepFile(address: string, path: string): Promise<void> {
  const present = running.get(path);
  if (present) return present;
  const keeping = fetchMissing(address, path).finally(() => running.delete(path));
  running.set(path, keeping);
  return keeping;
}

async function fetchMissing(address: string, path: string): Promise<void> {
  if (!(await exists(path))) await download(address, path);
}
