import { getStoreUser } from '#/core/store/selectors';
import { createTimeId, getAge } from '#/core/utilities/timeId';
import { documentsFolder, listFiles, remove, writeBase64 } from '#/platform/files';

/** Each child has a folder of its own. */
const getFolder = () => `${documentsFolder}/dress-up/${getStoreUser()?.userId ?? 0}`;

export const getPictureFile = (name: string) => `${getFolder()}/${name}`;

/** Saves a picture and gives its name. */
export async function keepPicture(base64: string): Promise<string> {
  const name = `${createTimeId()}.png`;
  await writeBase64(getPictureFile(name), base64);
  return name;
}

/** The newest first. */
export async function listPictures(): Promise<string[]> {
  const names = await listFiles(getFolder());
  // Leaves out files that weren't fully written when the app was closed.
  const pictures = names.filter(name => name.endsWith('.png'));
  return pictures.sort((a, b) => (getAge(a) < getAge(b) ? 1 : -1));
}

export const deletePicture = (name: string) => remove(getPictureFile(name));
