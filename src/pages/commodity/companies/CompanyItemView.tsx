import { StyleSheet, View } from 'react-native';

import { CachedImage } from '@/components/images/CachedImage';
import { Text } from '@/components/text/Text';
import noPicture from '@imgs/no_pic.png';

import type { SectionCompany } from './company';

/** A company as the tables of a section show it. */
export function CompanyItemView({ corpName, type, address, corpPhoto }: Omit<SectionCompany, 'corpID'>) {
  return (
    <View testID="section-company" style={styles.row}>
      <CachedImage
        source={{ uri: corpPhoto }}
        resizeMode="contain"
        defaultSource={noPicture}
        fallbackSource={noPicture}
        style={styles.picture}
      />
      <View style={styles.texts}>
        <Text lines={1} style={styles.name}>
          {corpName}
        </Text>
        {type ? <Text style={styles.type}>{`${type}企业`}</Text> : null}
        <Text lines={1} style={styles.address}>
          {address}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginHorizontal: 10, marginVertical: 5, paddingLeft: 5 },
  picture: { width: 100, height: 70, borderRadius: 6 },
  texts: { flex: 1, marginLeft: 15, justifyContent: 'space-around' },
  name: { fontSize: 16, color: 'black' },
  type: { fontSize: 14, color: '#84A0E9' },
  address: { fontSize: 14, color: 'gray' },
});
