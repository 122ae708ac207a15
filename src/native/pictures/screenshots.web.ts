import { recordCall } from '../calls';
import { windowSize } from '../device/device';
import { sendNativeEvent } from '../push/nativeEvents.web';

/** A browser cannot see its own page, so it gives a picture of the right shape. */
export function lastScreenshot(ofOwnPage: boolean): string | null {
  recordCall('Service', ofOwnPage ? 'getFirstScreenPhoto' : 'getPhoto');
  const canvas = Object.assign(document.createElement('canvas'), windowSize());
  const pen = canvas.getContext('2d')!;
  pen.fillStyle = 'white';
  pen.fillRect(0, 0, canvas.width, canvas.height);
  pen.fillStyle = '#3675FC';
  pen.fillRect(0, 0, canvas.width, 50);
  return canvas.toDataURL('image/png').split(',')[1];
}

export function keepScreenshots(wanted: boolean): void {
  recordCall('Service', 'isTakeScreen', wanted ? '1' : '0');
}

export function takeScreenshot(): void {
  recordCall('Service', 'takeScreen');
}

export function offerScreenshot(): void {
  recordCall('Service', 'showScreen');
  sendNativeEvent('screenPhoto', 'firstEnterPage');
}
