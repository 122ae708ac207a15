import { NativeModules } from 'react-native';

/** The latest screenshot, or the one that the app took of its own page, as the Base64 text of a PNG. */
export function lastScreenshot(ofOwnPage: boolean): string | null {
  const { Service } = NativeModules;
  return (ofOwnPage ? Service?.getFirstScreenPhoto?.() : Service?.getPhoto?.()) ?? null;
}

/** The app keeps pictures of its own page only while a screen wants them. */
export function keepScreenshots(wanted: boolean): void {
  NativeModules.Service?.isTakeScreen?.(wanted ? '1' : '0');
}

export function takeScreenshot(): void {
  NativeModules.Service?.takeScreen?.();
}

/** Offers the last picture that the app took of its own page for sharing. */
export function offerScreenshot(): void {
  NativeModules.Service?.showScreen?.();
}
