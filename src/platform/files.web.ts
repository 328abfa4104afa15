import type { DownloadOptions } from './files';

export const documentsFolder = '/documents';
export const cachesFolder = '/caches';

/** Files are stored as bytes, since private windows of Safari can't store a Blob. Older files may still be Blobs. */
type KeptFile = Blob | { bytes: ArrayBuffer; type: string };

const STORE = 'files';
/** A browser that hasn't opened its file store after so many milliseconds never will. */
const PATIENCE = 4000;
/** The address of each stored file that was asked for, by path. It is revoked when this tab changes the file. */
const addresses = new Map<string, Promise<string>>();
let connection: Promise<IDBDatabase> | null = null;

/** Files that other tabs have written. Only these are read again before writing: reading takes long for a drawing. */
const writtenElsewhere = new Set<string>();
const otherTabs = new BroadcastChannel('files');
otherTabs.addEventListener('message', ({ data: path }) => {
  writtenElsewhere.add(path);
  // The old address isn't revoked: pictures may still show it.
  addresses.delete(path);
});

/** Folders exist as soon as a file lies in them. */
export async function makeFolder(_path: string): Promise<void> {}

export async function exists(path: string): Promise<boolean> {
  return (await look<number>(store => store.count(pathAndBelow(path)), 0)) > 0;
}

export async function remove(path: string): Promise<void> {
  forgetAddress(path);
  await run('readwrite', store => store.delete(pathAndBelow(path)));
}

export async function listFiles(path: string): Promise<string[]> {
  const keys = await look<string[]>(store => store.getAllKeys(pathAndBelow(path)), []);
  return keys.map(key => key.slice(path.length + 1));
}

export async function readBase64(path: string): Promise<string | undefined> {
  const file = await find(path);
  if (!file) return undefined;
  const reader = new FileReader();
  reader.readAsDataURL(file);
  await new Promise((resolve, reject) => Object.assign(reader, { onload: resolve, onerror: reject }));
  return (reader.result as string).split(',')[1];
}

/** The file as another tab has changed it. Undefined when no other tab has. */
export async function readNewer(path: string, known: string): Promise<string | undefined> {
  if (!writtenElsewhere.delete(path)) return undefined;
  try {
    const present = await readBase64(path);
    return present === known ? undefined : present;
  } catch (error) {
    writtenElsewhere.add(path);
    throw error;
  }
}

export async function writeBase64(path: string, base64: string): Promise<void> {
  const binary = atob(base64);
  // `Uint8Array.from` takes five times as long. A drawing has millions of bytes, and the child draws on meanwhile.
  const bytes = new Uint8Array(binary.length);
  for (let place = 0; place < bytes.length; place++) bytes[place] = binary.charCodeAt(place);
  await write(path, bytes.buffer);
}

export async function download(url: string, path: string, { signal, onProgress }: DownloadOptions = {}): Promise<void> {
  const response = await fetch(url, { signal });
  // The network of a hotel answers every request with its sign-in page, which must not be kept in place of a picture.
  const isPage = response.headers.get('Content-Type')?.startsWith('text/html');
  if (!response.ok || !response.body || isPage) throw new Error(`The file could not be loaded: ${response.status}`);
  const size = Number(response.headers.get('Content-Length')) || 0;
  const parts: Uint8Array<ArrayBuffer>[] = [];
  let received = 0;
  const reader = response.body.getReader();
  for (let next = await reader.read(); !next.done; next = await reader.read()) {
    parts.push(next.value);
    received += next.value.length;
    if (size) onProgress?.(Math.min(received / size, 1));
  }
  await write(path, await new Blob(parts).arrayBuffer(), response.headers.get('Content-Type') ?? undefined);
}

/** An address that pictures, sounds and local pages can load. A changed file gets a new one without any `_version`. */
export async function getFileAddress(path: string, _version?: string): Promise<string> {
  const known = addresses.get(path);
  if (known) return known;
  const address = read(path).then(URL.createObjectURL);
  addresses.set(path, address);
  address.catch(() => {
    // The file may be there the next time.
    if (addresses.get(path) === address) addresses.delete(path);
  });
  return address;
}

/** In bytes. Browsers that don't tell are taken to have room. */
export async function getFreeSpace(): Promise<number> {
  const { quota, usage = 0 } = (await navigator.storage?.estimate?.()) ?? {};
  return quota === undefined ? Number.MAX_SAFE_INTEGER : quota - usage;
}

async function find(path: string): Promise<Blob | undefined> {
  const file = await look<KeptFile | undefined>(store => store.get(path), undefined);
  return !file || file instanceof Blob ? file : new Blob([file.bytes], { type: file.type });
}

async function read(path: string): Promise<Blob> {
  const file = await find(path);
  if (!file) throw new Error(`There is no file ${path}`);
  return file;
}

async function write(path: string, bytes: ArrayBuffer, type = ''): Promise<void> {
  const file: KeptFile = { bytes, type };
  forgetAddress(path);
  await run('readwrite', store => store.put(file, path));
  otherTabs.postMessage(path);
}

function forgetAddress(path: string): void {
  // A file that couldn't be read has no address to forget.
  addresses.get(path)?.then(URL.revokeObjectURL, () => {});
  addresses.delete(path);
}

/** The key of a file, or the range of all keys below a folder: "0" is the character after "/". */
function pathAndBelow(path: string): IDBKeyRange | string {
  const isFile = /\.\w+$/.test(path);
  return isFile ? path : IDBKeyRange.bound(`${path}/`, `${path}0`, false, true);
}

type Ask = (store: IDBObjectStore) => IDBRequest;

/** Reads from the store. A browser that is forbidden to store anything has no files, so the answer is `nothing`. */
async function look<Result>(ask: Ask, nothing: Result): Promise<Result> {
  try {
    return await run<Result>('readonly', ask);
  } catch (error) {
    if (mayKeep()) throw error;
    return nothing;
  }
}

function mayKeep(): boolean {
  try {
    return Boolean(window.localStorage);
  } catch {
    return false;
  }
}

/** Browsers drop the connection while the app is in the background. A failed task is tried once more with a new one. */
function run<Result>(mode: IDBTransactionMode, ask: Ask): Promise<Result> {
  return attempt<Result>(mode, ask).catch(() => attempt<Result>(mode, ask));
}

async function attempt<Result>(mode: IDBTransactionMode, ask: Ask): Promise<Result> {
  connection ??= open();
  const present = connection;
  try {
    return await transact<Result>(await present, mode, ask);
  } catch (error) {
    if (connection === present) connection = null;
    throw error;
  }
}

function transact<Result>(database: IDBDatabase, mode: IDBTransactionMode, ask: Ask): Promise<Result> {
  return new Promise((resolve, reject) => {
    const transaction = database.transaction(STORE, mode);
    const request = ask(transaction.objectStore(STORE));
    transaction.oncomplete = () => resolve(request.result as Result);
    transaction.onabort = () => reject(transaction.error ?? request.error);
  });
}

function open(): Promise<IDBDatabase> {
  return new Promise((resolve, reject) => {
    const request = indexedDB.open('files', 1);
    request.onupgradeneeded = () => request.result.createObjectStore(STORE);
    request.onsuccess = () => {
      // Another tab can delete or upgrade the database only when this connection is closed.
      request.result.onversionchange = () => request.result.close();
      resolve(request.result);
    };
    request.onerror = () => reject(request.error);
    setTimeout(() => reject(new Error("The file store doesn't open")), PATIENCE);
  });
}
