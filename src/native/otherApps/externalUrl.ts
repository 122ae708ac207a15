import { Linking } from 'react-native';

/** Hands an address to the system: a phone number, another app's scheme or a web page. */
export async function openExternalUrl(url: string): Promise<void> {
  await Linking.openURL(url);
}

/** Rejects when the system refuses to say. */
export async function canOpenExternalUrl(url: string): Promise<boolean> {
  return Linking.canOpenURL(url);
}
