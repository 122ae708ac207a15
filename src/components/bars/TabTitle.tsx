import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { navigate } from '@/services/links/navigation';
import { globals } from '@/base/globals';
import type { ScreenNavigation } from '@/base/navigationTypes';

import { BackButton } from './BackButton';
import { SearchPill } from './SearchPill';

type Props = {
  width: number;
  /** The `testID` of the way to the search. */
  searchID: string;
  /** What others search for now. */
  hotWord?: string | null;
  onSearch(): void;
  /** What stands at the left: the brand, which can lead to the subscription of quotes, or the way back. */
  start?: 'subscription' | 'brand' | 'back';
  navigation: ScreenNavigation;
};

/** The title row of the first tabs: the brand, the way to the search, and the way to publish. */
export function TabTitle({ width, searchID, hotWord, onSearch, start = 'subscription', navigation }: Props) {
  const height = globals.__SYS_NAV_TITLE_BAR_HEIGHT__;
  return (
    <View style={[styles.row, { width, height, marginTop: globals.isIphone14promax ? 15 : 0 }]}>
      {start === 'back' ? (
        <BackButton extraWidth={-10} onPress={() => navigation.goBack()} />
      ) : (
        <ZVTouchableOpacity
          accessibilityRole={start === 'brand' ? undefined : 'button'}
          disabled={start === 'brand'}
          style={styles.end}
          onPress={() => navigate(navigation, 'SubscribeSpot')}
        >
          <Text fixedSize style={styles.brand}>
            泽沃
          </Text>
        </ZVTouchableOpacity>
      )}
      <SearchPill testID={searchID} text={hotWord || '请输入搜索的内容'} onPress={onSearch} />
      <ZVTouchableOpacity accessibilityRole="button" style={styles.end} onPress={() => navigate(navigation, 'QuanNewPublishPage')}>
        <Icon name="compose" size={25} color="white" strokeWidth={1.6} />
        <Text fixedSize style={styles.publish}>
          发布
        </Text>
      </ZVTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  end: { height: '100%', paddingHorizontal: 12, alignItems: 'center', justifyContent: 'center' },
  brand: { fontSize: 18, fontWeight: 'bold', color: 'white' },
  publish: { fontSize: 10, lineHeight: 13, color: 'white' },
});
