import type { ChannelOrder } from '@/services/channels/ChannelOrderUtils';
import { HttpUtils } from '@/services/http/HttpUtils';
import { events } from '@/base/events';
import { globals } from '@/base/globals';

/** Tells the tabs that the user's channels have changed; those out of sight look when they are shown. */
export function raiseChannelFlags(): void {
  globals.indexDidUpdateNavigationData = true;
  globals.spotDidUpdateNavigationData = true;
}

/** Saves the user's channels in a new order. The tabs follow once the server has it, whatever has closed by then. */
export function saveChannelOrder({ indexArray }: ChannelOrder): Promise<boolean> {
  const pid = indexArray.map(({ id }) => id).join(',');
  return new Promise((resolve) => {
    void HttpUtils.post('corp/updateMobile.do', { pid }, (_reply, error) => {
      const isSaved = error === null;
      if (isSaved) {
        raiseChannelFlags();
        events.emit('NavNewsDataHasChange', [...indexArray]);
        events.emit('NavSpotDataHasChange', [...indexArray]);
      }
      resolve(isSaved);
    });
  });
}
