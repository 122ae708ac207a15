/*
 * Lays out three touch targets in one row: the city, the search pill and the publish button. The
 * component keeps no state and passes each tap to a callback of the parent. Whether the city can
 * be changed follows from onCity alone, which switches both the touch and the arrow.
 */
import { StyleSheet, View } from 'react-native';

import { SearchPill } from '@/components/bars/SearchPill';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

import { cityLabel } from '../disposalIndex';

type Props = {
  /**
   * May be missing or null; cityLabel is called either way and supplies the words shown.
   */
  city?: string | null;
  /** Left out where listings come from everywhere. */
  onCity?(): void;
  /**
   * The pill is a button here and not an input, so typing happens wherever this callback leads.
   */
  onSearch(): void;
  /**
   * Called on a tap without checking any right here.
   */
  onPublish(): void;
};

/** The title of the disposal tab: whose listings it shows, the way to the search, and to publishing. */
export function DisposalTitle({ city, onCity, onSearch, onPublish }: Props) {
  // Without onCity the label still shows, but it is disabled and has no arrow to suggest a choice.
  return (
    <View style={styles.row}>
      <ZVTouchableOpacity
        testID="disposal-city"
        accessibilityRole="button"
        disabled={!onCity}
        hitSlop={10}
        style={styles.city}
        onPress={onCity}
      >
        <Text fixedSize style={styles.cityText}>
          {cityLabel(city)}
        </Text>
        {onCity && <Icon name="chevron-down" size={12} color="white" />}
      </ZVTouchableOpacity>
      <SearchPill testID="disposal-search" text="请输入搜索的内容" onPress={onSearch} />
      <ZVTouchableOpacity accessibilityRole="button" hitSlop={10} style={styles.publish} onPress={onPublish}>
        <Icon name="compose" size={18} color="white" />
        <Text fixedSize style={styles.publishText}>
          发布
        </Text>
      </ZVTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, alignSelf: 'stretch', paddingHorizontal: 12, flexDirection: 'row', alignItems: 'center', gap: 12 },
  city: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  cityText: { fontSize: 16, color: 'white' },
  publish: { alignItems: 'center' },
  publishText: { fontSize: 11, color: 'white' },
});
