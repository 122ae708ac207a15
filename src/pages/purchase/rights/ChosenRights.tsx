/*
 * Shows the chosen rights as a horizontal strip of tags. It keeps no choice of its own: it reads
 * the state of the RightsChoice it is given and sends removals back through toggle. It doesn't
 * subscribe to that object, so a parent has to render it again after a change.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/icons/IconButton';
import { Text } from '@/components/text/Text';

import type { RightsChoice } from './RightsChoice';

/** The chosen rights in one line, which moves to its end when another one joins. */
export function ChosenRights({ choice }: { choice: RightsChoice }) {
  const strip = useRef<ScrollView>(null);
  const { selectItems, isVip, isAdd } = choice.state;
  // This return has to stay below useRef, because React needs the same hooks on each render.
  if (!selectItems.length) return null;
  // Scrolling hangs on isAdd: a joining tag brings the end into view, while a removal or a fresh
  // load leaves the position alone. Members get no remove button, in line with toggle, which
  // ignores them.
  return (
    <ScrollView
      ref={strip}
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.tags}
      onContentSizeChange={() => isAdd && strip.current?.scrollToEnd({ animated: false })}
      testID="chosen-rights"
    >
      {selectItems.map((item) => (
        <View key={item.id} style={styles.tag}>
          <Text style={styles.name}>{item.name}</Text>
          {!isVip && (
            <IconButton
              label={`移除${item.name}`}
              name="close"
              size={10}
              color="#9A7433"
              strokeWidth={3}
              hitSlop={8}
              style={styles.remove}
              onPress={() => choice.toggle(item)}
            />
          )}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, marginBottom: 10 },
  tags: { gap: 8 },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 14,
    backgroundColor: '#FBEFD5',
  },
  name: { fontSize: 12, color: '#6B4E1C' },
  remove: { marginLeft: 6 },
});
