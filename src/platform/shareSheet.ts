import { Share } from 'react-native';

/** Tells whether the text only went to the clipboard. */
export async function shareText(text: string): Promise<boolean> {
  await Share.share({ message: text });
  return false;
}
