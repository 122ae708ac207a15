import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { DraggableButton } from '@/components/touch/DraggableButton';
import { HttpUtils } from '@/services/http/HttpUtils';
import { settings } from '@/settings';

/** The channels with a map of their prices: scrap steel, building steel and waste paper. */
const MAPS: Readonly<Record<number, string>> = {
  21: '/map/zvduvavav_map.jsp?source=zelvo',
  11: '/map/zvjiancai_map.jsp?source=zelvo&type=1',
  98: '/map/zvfeizhi_map.jsp?source=web&type=1',
};

export const hasPriceMap = (channelId: number): boolean => Object.hasOwn(MAPS, channelId);

type Props = { channelId: number; isHidden: boolean; onArea(name?: string): void };

/** Opens the price map of a channel; the area that is tapped there comes back. */
export function PriceMapButton({ channelId, isHidden, onArea }: Props) {
  const open = () =>
    HttpUtils.navigate('QuanPage', {
      url: `${settings.mapHost}${MAPS[channelId]}`,
      showWebViewTitleBar: true,
      startInLoadingState: false,
      swipeEnable: false,
      mapCallback: onArea,
    });
  return (
    <DraggableButton size={80} testID="price-map" label="价格地图" isHidden={isHidden} onPress={open}>
      <View style={styles.disc}>
        <Icon name="pin" size={26} color="white" />
        <Text fixedSize style={styles.text}>
          地图
        </Text>
      </View>
    </DraggableButton>
  );
}

const styles = StyleSheet.create({
  disc: {
    width: 60,
    height: 60,
    borderRadius: 30,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#3675FC',
    boxShadow: '0 2px 8px rgba(0,0,0,0.25)',
  },
  text: { fontSize: 11, lineHeight: 14, color: 'white' },
});
