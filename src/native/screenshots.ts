import { NativeModules } from 'react-native';

/** The latest screenshot, or the one that the app took of its own page, as the Base64 text of a PNG. */
export function lastScreenshot(ofOwnPage: boolean): string | null {
  const { Service } = NativeModules;
  return (ofOwnPage ? Service?.getFirstScreenPhoto?.() : Service?.getPhoto?.()) ?? null;
}
