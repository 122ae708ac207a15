import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { Text } from '@/components/text/Text';

type Props = {
  name?: string | null;
  /** A number above 0 adds the tag of self-media accounts. */
  zelvoSignLevel?: unknown;
  style?: StyleProp<TextStyle>;
};

/** A name on one line; a long one is cut, so that the tag after it stays whole. */
export function AccountName({ name, zelvoSignLevel, style }: Props) {
  return (
    <View style={styles.line}>
      <Text numberOfLines={1} style={[styles.name, style]}>
        {name}
      </Text>
      {typeof zelvoSignLevel === 'number' && zelvoSignLevel > 0 && <Text style={styles.tag}>泽沃号</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1, fontWeight: 'bold' },
  // Without a line height of its own the chip is as high as its text, whatever size the reader chose.
  tag: {
    flexShrink: 0,
    marginHorizontal: 5,
    paddingHorizontal: 4,
    borderRadius: 3,
    fontSize: 10,
    color: 'white',
    backgroundColor: '#F43530',
  },
});
