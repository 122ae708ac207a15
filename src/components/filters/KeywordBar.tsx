/*
 * Shows a keyword between a search icon and a close button. It keeps no state: the host supplies
 * the word and decides in `onClose` what follows.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { IconButton } from '@/components/icons/IconButton';
import { Text } from '@/components/text/Text';

/** What the list was searched for; closing it brings everything back. */
export const KeywordBar = ({ keyword, onClose }: { keyword: string; onClose(): void }) => (
  <View style={styles.bar}>
    <Icon name="search" size={15} color="#808080" />
    <Text numberOfLines={1} style={styles.word}>
      {keyword}
    </Text>
    <IconButton label="清除搜索" name="close" size={16} color="#808080" hitSlop={12} onPress={onClose} />
  </View>
);

/**
 * `flex: 1` leaves the word just the space between the icons, so a long one is cut and the button
 * stays in view.
 */
const styles = StyleSheet.create({
  bar: { minHeight: 32, paddingHorizontal: 12, flexDirection: 'row', alignItems: 'center', gap: 8, backgroundColor: '#FFFBE8' },
  word: { flex: 1, fontSize: 14, color: '#454545' },
});
