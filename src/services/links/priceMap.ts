import { HttpUtils } from '@/services/http/HttpUtils';
import { settings } from '@/settings';

/** The prices of scrap steel by province. */
export const SCRAP_STEEL_MAP = '/map/zvduvavav_map.jsp?source=zelvo';

/** Opens a map of prices; the area that is tapped there comes back. `staysOpen` leaves the map to whoever gets it. */
export function openPriceMap(path: string, onArea: (name?: string) => void, staysOpen = false): void {
  HttpUtils.navigate('QuanPage', {
    url: `${settings.mapHost}${path}`,
    showWebViewTitleBar: true,
    startInLoadingState: false,
    swipeEnable: false,
    ...(staysOpen && { isIndex: true }),
    mapCallback: onArea,
  });
}
