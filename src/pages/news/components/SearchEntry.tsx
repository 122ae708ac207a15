/*
 * Draws a single row that looks like a search field but is a button: it takes no typing and only
 * calls onPress, so the parent decides where the search opens.
 */
import { StyleSheet } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

/** Leads from a list of news to the search in it. */
export function SearchEntry({ onPress }: { onPress(): void }) {
  return (
    <ZVTouchableOpacity accessibilityRole="button" style={styles.search} onPress={onPress}>
      <Icon name="search" size={16} color="#9DA1A2" />
      <Text style={styles.text}>请输入搜索的内容</Text>
    </ZVTouchableOpacity>
  );
}

/**
 * The text is centred with its icon, and hairlineWidth gives the thinnest line the device can
 * draw.
 */
const styles = StyleSheet.create({
  search: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#d8d8d8',
  },
  text: { marginLeft: 6, fontSize: 14, color: 'gray' },
});
