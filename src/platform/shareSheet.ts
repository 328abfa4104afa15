import { Share } from 'react-native';

/** Answers whether the text was copied to the clipboard instead of shared. */
export async function shareText(text: string): Promise<boolean> {
  await Share.share({ message: text });
  return false;
}
