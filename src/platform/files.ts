import { Directory, File, FileMode, Paths } from 'expo-file-system';

export interface DownloadOptions {
  signal?: AbortSignal;
  /** Told how much has arrived, 0 to 1. */
  onProgress?: (part: number) => void;
}

/** Ends the name of a complete new file until it has replaced the old one. */
const FINISHED = '.new';

const withoutSlash = (uri: string) => uri.replace(/\/$/, '');

export const documentsFolder = withoutSlash(Paths.document.uri);
export const cachesFolder = withoutSlash(Paths.cache.uri);

export async function exists(path: string): Promise<boolean> {
  putInPlace(path);
  return Paths.info(path).exists;
}

export async function makeFolder(path: string): Promise<void> {
  new Directory(path).create({ intermediates: true, idempotent: true });
}

export async function remove(path: string): Promise<void> {
  putInPlace(path);
  const { exists: isThere, isDirectory } = Paths.info(path);
  if (isThere) (isDirectory ? new Directory(path) : new File(path)).delete();
}

/** Names of the files that lie in the folder; a folder that isn't there has none. */
export async function listFiles(path: string): Promise<string[]> {
  const folder = new Directory(path);
  const names = folder.exists ? folder.list().map(({ name }) => name) : [];
  return [...new Set(names.map(name => (name.endsWith(FINISHED) ? name.slice(0, -FINISHED.length) : name)))];
}

/** Undefined when there is no such file. Throws when the file can't be read. */
export async function readBase64(path: string): Promise<string | undefined> {
  putInPlace(path);
  const file = new File(path);
  return file.exists ? file.base64() : undefined;
}

/** Only browsers have other tabs, which may write the same file. */
export async function readNewer(_path: string, _known: string): Promise<string | undefined> {
  return undefined;
}

export async function writeBase64(path: string, base64: string): Promise<void> {
  await writeWhole(path, file => file.write(base64, { encoding: 'base64' }));
}

export async function download(url: string, path: string, { signal, onProgress }: DownloadOptions = {}): Promise<void> {
  await writeWhole(path, async file => {
    await File.downloadFileAsync(url, file, {
      idempotent: true,
      signal,
      onProgress: ({ bytesWritten, totalBytes }) => onProgress?.(totalBytes > 0 ? bytesWritten / totalBytes : 0),
    });
    refusePage(file);
  });
}

/**
 * Throws when the file is a web page. The network of a hotel answers every request with its sign-in page, which must
 * not be kept in place of a picture.
 */
function refusePage(file: File): void {
  const handle = file.open(FileMode.ReadOnly);
  const start = String.fromCharCode(...handle.readBytes(100));
  handle.close();
  if (/^\s*<(!doctype )?html/i.test(start)) throw new Error('A page came in place of the file');
}

/**
 * An address that pictures, sounds and local pages can load. Views keep a picture that they have loaded: when its file
 * has changed, another `version` makes them load it anew.
 */
export async function getFileAddress(path: string, version = ''): Promise<string> {
  putInPlace(path);
  return version ? `${path}?v=${version}` : path;
}

/** In bytes. */
export async function getFreeSpace(): Promise<number> {
  return Paths.availableDiskSpace;
}

/** Writes a file so that it is always either the old one or the complete new one, even if the app ends meanwhile. */
async function writeWhole(path: string, write: (file: File) => void | Promise<void>): Promise<void> {
  const unfinished = new File(`${path}.part`);
  try {
    if (!unfinished.exists) unfinished.create({ intermediates: true });
    await write(unfinished);
  } catch (error) {
    if (unfinished.exists) unfinished.delete();
    throw error;
  }
  putInPlace(path);
  unfinished.moveSync(new File(path + FINISHED));
  putInPlace(path);
}

/**
 * Replaces a file by the complete new one that waits beside it, if there is one. That takes two steps, and the app may
 * end between them. Whatever uses a file therefore calls this first. Both steps are synchronous, so that no other call
 * can come between them and delete the new file as the old one.
 */
function putInPlace(path: string): void {
  const finished = new File(path + FINISHED);
  if (!finished.exists) return;
  const old = new File(path);
  if (old.exists) old.delete();
  finished.moveSync(old);
}
