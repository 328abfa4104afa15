import { Linking } from 'react-native';

/** Hands an address to the system; fails when no app can open it. One that must be asked for comes as a promise. */
export async function openAddress(url: string | Promise<string>): Promise<void> {
  await Linking.openURL(await url);
}
