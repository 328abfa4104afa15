import { download, exists } from '#/platform/files';

const running = new Map<string, Promise<void>>();

/** Downloads a file unless the device has it. Calls for the same path during a download wait for that download. */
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
