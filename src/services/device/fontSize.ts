import { __SYS_FONT_UPDATE__, events } from '@/base/events';
import { globals } from '@/base/globals';

import { storage } from '@/services/storage/storage';

/** Draws the whole app's texts larger by that many points, now and after each start. */
export function setFontOffset(offset: number): void {
  globals.font = offset;
  void storage.save({ key: 'fontSize', data: { size: offset } });
  events.emit(__SYS_FONT_UPDATE__);
}
