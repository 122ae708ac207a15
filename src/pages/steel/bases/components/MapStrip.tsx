/*
 * Lays an address over a map picture, between a pin and whatever the caller passes as children.
 * The picture is a fixed image and does not depend on the address.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import map from '@imgs/module/map.png';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';

type Props = { address?: string | null; children?: ReactNode };

/** An address on a piece of map. */
export function MapStrip({ address, children }: Props) {
  // The picture comes first so that the pin, the text and the children are painted over it.
  return (
    <View style={styles.strip}>
      <View style={StyleSheet.absoluteFill}>
        <Image source={map} resizeMode="cover" style={styles.map} />
      </View>
      <View>
        <Icon name="pin" size={18} color="#3F7BE4" />
      </View>
      <Text numberOfLines={2} style={styles.address}>
        {address}
      </Text>
      {children}
    </View>
  );
}

/**
 * The address takes the free width, within two lines, so a long one does not push out the
 * children.
 */
const styles = StyleSheet.create({
  strip: { minHeight: 54, paddingHorizontal: 12, paddingVertical: 6, flexDirection: 'row', alignItems: 'center', gap: 6 },
  map: { width: '100%', height: '100%' },
  address: { flex: 1, fontSize: 14, color: '#454545' },
});
