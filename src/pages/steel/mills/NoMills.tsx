import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/icons/IconButton';
import { Text } from '@/components/text/Text';
import { globals } from '@/base/globals';

type Props = {
  /** What the user could follow, where the list is that of followed mills. */
  millWord?: string;
  /** Leads to the mills that can be followed. */
  onAdd(): void;
};

/** Stands in a directory that has no mills to show. */
export function NoMills({ millWord, onAdd }: Props) {
  return (
    <View style={[styles.area, { height: globals.__ScreenHeight__ - globals.__SYS_NAV_BAR_HEIGHT__ - 200 }]}>
      {millWord && (
        <IconButton label="添加关注" name="plus" size={44} color="#3675FC" style={styles.add} onPress={onAdd} />
      )}
      <Text style={styles.text}>{millWord ? `您还没有关注任何${millWord}\n赶紧去关注吧` : '暂无数据'}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', justifyContent: 'center', gap: 14 },
  add: {
    width: 150,
    height: 100,
    borderRadius: 10,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: '#3675FC',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
  },
  text: { fontSize: 14, lineHeight: 22, textAlign: 'center', color: 'gray' },
});
