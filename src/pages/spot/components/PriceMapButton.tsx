import { MapButton } from '@/components/touch/MapButton';
import { openPriceMap, SCRAP_STEEL_MAP } from '@/services/links/priceMap';

/** The channels with a map of their prices: scrap steel, building steel and waste paper. */
const MAPS: Readonly<Record<number, string>> = {
  21: SCRAP_STEEL_MAP,
  11: '/map/zvjiancai_map.jsp?source=zelvo&type=1',
  98: '/map/zvfeizhi_map.jsp?source=web&type=1',
};

export const hasPriceMap = (channelId: number): boolean => Object.hasOwn(MAPS, channelId);

type Props = { channelId: number; isHidden: boolean; onArea(name?: string): void };

/** Leads to the price map of a channel. */
export function PriceMapButton({ channelId, isHidden, onArea }: Props) {
  return <MapButton isHidden={isHidden} onPress={() => openPriceMap(MAPS[channelId], onArea)} />;
}
