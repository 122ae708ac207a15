import type { ReactNode } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import type { ScrapBase } from '@/services/market/scrapBase';

import { CreditPicture } from './CreditPicture';

type Props = Pick<ScrapBase, 'corpName' | 'address' | 'firstAvatar' | 'period' | 'isRead'> & {
  pictureStyle: StyleProp<ImageStyle>;
  /** Between the name and the address. */
  children?: ReactNode;
  /** At the right edge. */
  end?: ReactNode;
};

export const READ_COLOR = '#9DA1A2';

/** A company with its picture, name and address. */
export function CompanyRow({ corpName, address, firstAvatar, period, isRead, pictureStyle, children, end }: Props) {
  const read = isRead && styles.read;
  return (
    <View style={styles.row}>
      <CreditPicture address={firstAvatar} period={period} style={pictureStyle} />
      <View style={styles.texts}>
        <Text style={[styles.name, read]}>{corpName}</Text>
        {children}
        {address ? (
          <View style={styles.place}>
            <Icon name="pin" size={14} color="#848484" />
            <Text numberOfLines={2} style={[styles.address, read]}>
              {address}
            </Text>
          </View>
        ) : null}
      </View>
      {end}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { padding: 10, flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1, alignSelf: 'stretch', justifyContent: 'space-between', gap: 4 },
  name: { fontSize: 16, fontWeight: 'bold', color: '#4A4A4A' },
  place: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  address: { flex: 1, fontSize: 13, color: '#848484' },
  read: { color: READ_COLOR },
});
