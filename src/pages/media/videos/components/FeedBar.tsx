import { StyleSheet, View } from 'react-native';

import { BackButton } from '@/components/bars/BackButton';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';

type Props = {
  /** Missing where there is no way back. */
  onBack?(): void;
  onSearch?(): void;
};

/** Lies over the videos, whichever is shown. */
export const FeedBar = ({ onBack, onSearch }: Props) => (
  <View style={[styles.bar, { height: globals.__SYS_NAV_TITLE_BAR_HEIGHT__ }, !onSearch && styles.inset]}>
    {onBack && <BackButton extraWidth={0} onPress={onBack} />}
    {onSearch && (
      <ZVTouchableOpacity accessibilityRole="search" activeOpacity={0.8} style={[styles.pill, !onBack && styles.alone]} onPress={onSearch}>
        <Icon name="search" size={16} color="lightgrey" />
        <Text fixedSize numberOfLines={1} style={styles.text}>
          输入关键词汇搜索
        </Text>
      </ZVTouchableOpacity>
    )}
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingRight: 15, pointerEvents: 'box-none' },
  inset: { marginTop: 20, marginLeft: 13 },
  pill: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 34,
    marginLeft: 5,
    paddingHorizontal: 14,
    borderRadius: 17,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  alone: { marginLeft: 15 },
  text: { flexShrink: 1, fontSize: 14, color: 'white' },
});
