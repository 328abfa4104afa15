import { cachesFolder, getFileAddress, makeFolder } from '#/platform/files';
import { keepFile } from './keepFile';

const FOLDER = `${cachesFolder}/previews`;

/** File names of all systems hold this many characters; the end of an address tells pictures apart. */
const LONGEST_NAME = 200;

/** Keeps a preview picture on the device; gives nothing when there is none, and the caller shows the server's own. */
export async function getFSAssetPath(address: string | null | undefined): Promise<string | undefined> {
  if (!address || address.endsWith('/')) return undefined;
  const path = `${FOLDER}/${address.replace(/[^\w.-]+/g, '_').slice(-LONGEST_NAME)}`;
  try {
    await makeFolder(FOLDER);
    await keepFile(address, path);
    return await getFileAddress(path);
  } catch {
    return undefined;
  }
}
