import { cachesFolder, getFileAddress, makeFolder } from '#/platform/files';
import { keepFile } from './keepFile';

const FOLDER = `${cachesFolder}/previews`;

/** All systems allow file names of this length. Longer addresses keep their end, in which pictures differ. */
const LONGEST_NAME = 200;

/** Keeps a preview picture on the device. Undefined when that fails: the caller then shows the server's picture. */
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
