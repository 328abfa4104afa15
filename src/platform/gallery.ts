import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { Platform } from 'react-native';
import { cachesFolder, remove, writeBase64 } from './files';

/** From Android 11 on an app may add its own pictures without a question. */
const isFree = Platform.OS === 'android' && Number(Platform.Version) >= 30;

/** Saves a picture, given as "data:image/png;base64,...", in the photo gallery. False when it is forbidden or fails. */
export async function savePicture(image: string, name: string): Promise<boolean> {
  const file = `${cachesFolder}/${encodeURIComponent(name)}.png`;
  try {
    if (!isFree && !(await requestPermissionsAsync(true)).granted) return false;
    await writeBase64(file, image.slice(image.indexOf(',') + 1));
    await Asset.create(file);
    return true;
  } catch {
    // A full disk, or a device without a gallery.
    return false;
  } finally {
    // The gallery has a copy of its own.
    remove(file).catch(() => {});
  }
}
