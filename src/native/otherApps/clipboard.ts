import { setStringAsync } from 'expo-clipboard';

/** Tells whether the text could be copied. */
export const copyToClipboard = (text: string): Promise<boolean> => setStringAsync(text).catch(() => false);
