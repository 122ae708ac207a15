import { HttpUtils } from '@/services/http/HttpUtils';
import { settings } from '@/settings';

import { FloatingButton } from './FloatingButton';

/** The channels with a map of their prices: scrap steel, building steel and waste paper. */
const MAPS: Readonly<Record<number, string>> = {
  21: '/map/zvduvavav_map.jsp?source=zelvo',
  11: '/map/zvjiancai_map.jsp?source=zelvo&type=1',
  98: '/map/zvfeizhi_map.jsp?source=web&type=1',
};

export const hasPriceMap = (channelId: number): boolean => Object.hasOwn(MAPS, channelId);

/** Opens a map of prices; the area that is tapped there comes back. */
export function openPriceMap(path: string, onArea: (name?: string) => void): void {
  HttpUtils.navigate('QuanPage', {
    url: `${settings.mapHost}${path}`,
    showWebViewTitleBar: true,
    startInLoadingState: false,
    swipeEnable: false,
    mapCallback: onArea,
  });
}

export function MapButton(button: { isHidden: boolean; onPress(): void }) {
  return <FloatingButton {...button} icon="pin" text="地图" label="价格地图" testID="price-map" />;
}

type Props = { channelId: number; isHidden: boolean; onArea(name?: string): void };

/** Leads to the price map of a channel. */
export function PriceMapButton({ channelId, isHidden, onArea }: Props) {
  return <MapButton isHidden={isHidden} onPress={() => openPriceMap(MAPS[channelId], onArea)} />;
}
