/*
 * Shows recommended companies as rows with two ways to act on them: the row opens the company's
 * detail page, and the button inside it calls the contact. The array from the parent is normalised
 * first, and the same result decides whether a list is drawn. Neither component holds state, so
 * what is shown follows from the props alone.
 */
import { FlatList, StyleSheet, View } from 'react-native';

import noPicture from '@imgs/no_pic.png';
import { Icon } from '@/components/icons/Icon';
import { CachedImage } from '@/components/images/CachedImage';
import { ItemSeparatorView } from '@/components/lines/ItemSeparatorView';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { listOf } from '@/services/http/paging';
import type { PreferredCompany } from '@/services/quotes/quote';
import { navigate } from '@/services/links/navigation';
import { callPhone } from '@/services/device/phone';
import type { ScreenNavigation } from '@/base/navigationTypes';

type Props = { array?: readonly PreferredCompany[] | null; navigation: ScreenNavigation };

/** The companies that the service recommends for a market; nothing at all where there are none. */
export function PreferredCompanyList({ array, navigation }: Props) {
  // The array may be null or undefined, hence the detour through listOf before its length is read.
  const companies = listOf<PreferredCompany>(array);
  // Returning null keeps the list's flex: 1 style from claiming room in the parent when there is
  // nothing to show.
  if (!companies.length) return null;
  // The page gets the company's id alone, with isFromSpot telling it where the reader came from.
  const open = ({ corpID }: PreferredCompany) =>
    navigate(navigation, 'SteelScrapBaseDetailPage', { corpID, isFromSpot: true });
  // Keys are made from corpID, so two entries with the same id would clash. The item is spread
  // before onPress, so the handler given here wins over a field of that name.
  return (
    <FlatList
      style={styles.list}
      data={companies}
      keyExtractor={({ corpID }) => String(corpID)}
      ItemSeparatorComponent={ItemSeparatorView}
      renderItem={({ item }) => <Company {...item} onPress={() => open(item)} />}
    />
  );
}

/**
 * One row. The same local image stands in while the avatar loads and when it can't be shown; a
 * missing sellInfo or linkMan leaves its label with nothing after it.
 */
function Company({ avatar, corpName, sellInfo, linkMan, linkTel, onPress }: PreferredCompany & { onPress(): void }) {
  // A null or empty linkTel leads to a message instead of a call, so the button stays usable in
  // rows without a number.
  const call = () => (linkTel ? callPhone(linkTel) : AlertUtils.alertWithMsg('暂无电话'));
  return (
    <ZVTouchableOpacity testID="preferred-company" activeOpacity={0.7} style={styles.row} onPress={onPress}>
      <CachedImage
        source={{ uri: avatar }}
        defaultSource={noPicture}
        fallbackSource={noPicture}
        resizeMode="stretch"
        style={styles.picture}
      />
      <View style={styles.texts}>
        <Text style={styles.name}>{corpName}</Text>
        <Text numberOfLines={2} style={styles.text}>{`主营：${sellInfo ?? ''}`}</Text>
        <View style={styles.contact}>
          <Text lines={1} style={[styles.text, styles.person]}>{`联系人：${linkMan ?? ''}`}</Text>
          <ZVTouchableOpacity accessibilityRole="button" style={styles.call} onPress={call}>
            <Icon name="phone" size={14} color="#3675FC" />
            <Text style={styles.callText}>电话联系</Text>
          </ZVTouchableOpacity>
        </View>
      </View>
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: 'white' },
  row: { flexDirection: 'row', gap: 12, paddingHorizontal: 15, paddingVertical: 12 },
  picture: { width: 60, height: 60 },
  texts: { flex: 1, gap: 4 },
  name: { fontSize: 16, fontWeight: 'bold', color: '#333333' },
  text: { fontSize: 14, color: '#666666' },
  contact: { flexDirection: 'row', alignItems: 'center' },
  person: { flex: 1 },
  call: {
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 12,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: '#3675FC',
  },
  callText: { fontSize: 13, color: '#3675FC' },
});
