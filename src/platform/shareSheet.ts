import * as Sharing from 'expo-sharing';
import { Share } from 'react-native';

export async function shareText(text: string): Promise<void> {
  await Share.share({ message: text });
}

export async function shareFile(path: string): Promise<void> {
  await Sharing.shareAsync(path);
}
