import { Clipboard } from 'react-native';

/** Tells whether the text could be copied. Pages without a secure address have only the older way. */
export async function copyToClipboard(text: string): Promise<boolean> {
  try {
    await navigator.clipboard.writeText(text);
    return true;
  } catch {
    return (Clipboard.setString as (copied: string) => unknown)(text) === true;
  }
}
