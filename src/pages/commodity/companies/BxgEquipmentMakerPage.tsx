import { StyleSheet, View } from 'react-native';

import { SearchMenuBar } from '@/components/filters/SearchMenuBar';
import { CachedImage } from '@/components/images/CachedImage';
import { newsListPage } from '@/components/newsList/newsListPage';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import type { CategoryItem } from '@/services/links/navigateLink';
import noPicture from '@imgs/no_pic.png';

import { openCompany } from './company';

export type EquipmentMaker = {
  /** The company's. */
  id: number | string;
  type?: string | null;
  corpName?: string | null;
  products?: string | null;
  /** Whom to ask, as a text. */
  sms?: string | null;
  corpPhoto?: string | null;
};

function EquipmentMakerRow({ corpName, products, sms, corpPhoto }: EquipmentMaker) {
  return (
    <View testID="equipment-maker" style={styles.row}>
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.name}>
          {corpName}
        </Text>
        <Text numberOfLines={2} style={styles.products}>{`主营：${products ?? ''}`}</Text>
        <PriceText style={styles.contact}>{`联系方式：${sms ?? ''}`}</PriceText>
      </View>
      <CachedImage source={{ uri: corpPhoto }} fallbackSource={noPicture} style={styles.picture} />
    </View>
  );
}

/** Who makes equipment for the trade with stainless scrap. */
export default newsListPage<EquipmentMaker, Partial<CategoryItem>>(({ pName }) => ({
  title: pName,
  bar: { barBGColor: 'white', titleTextColor: 'black' },
  action: 'index/shebeiByFBxg.do',
  separatorMarginLeft: 10,
  separatorMarginRight: 10,
  renderSearch: (search, list) => (
    <SearchMenuBar reloadAction={({ keyword }) => search({ keyword: keyword || undefined })}>{list}</SearchMenuBar>
  ),
  renderRow: (row) => <EquipmentMakerRow {...row} />,
  onPress: ({ id, type }) => openCompany(id, type),
}));

const styles = StyleSheet.create({
  row: { flexDirection: 'row', padding: 10, backgroundColor: 'white' },
  texts: { flex: 1, marginRight: 10, justifyContent: 'space-between' },
  name: { fontSize: 16, fontWeight: 'bold', color: 'black' },
  products: { fontSize: 14, color: 'gray' },
  contact: { fontSize: 14, color: 'black' },
  picture: { width: 100, height: 80, borderRadius: 6 },
});
