/*
 * Draws the row of one subscription and the row for adding another, both without state of their
 * own. Opening, changing and adding lead to other screens by name, while deleting is left to the
 * caller through `onDelete`.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { IconButton } from '@/components/icons/IconButton';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { HttpUtils } from '@/services/http/HttpUtils';
import { textOf } from '@/services/values/texts';

import type { CorpDisposalSubscription } from './olderSubscription';

/**
 * `isEditable` adds the prefix and the two buttons; a tap on the name works in either case.
 */
type Props = { row: CorpDisposalSubscription; isEditable: boolean; onDelete(row: CorpDisposalSubscription): void };

/** A subscription of the older board; a tap shows what it finds. */
export const OlderSubscriptionRow = ({ row, isEditable, onDelete }: Props) => (
  <View testID="older-subscription" style={styles.row}>
    <ZVTouchableOpacity
      accessibilityRole="button"
      style={styles.name}
      onPress={() => HttpUtils.navigate('SubscribeListPage', { title: row.title, id: row.id })}
    >
      <Text style={styles.text}>{(isEditable ? '【订阅】' : ' ') + textOf(row.title)}</Text>
    </ZVTouchableOpacity>
    {isEditable && (
      <>
        <IconButton
          label="修改"
          name="compose"
          size={18}
          color="#808080"
          style={styles.button}
          onPress={() => HttpUtils.navigate('AddSubscribePage', row)}
        />
        <IconButton label="删除" name="trash" size={18} color="#808080" style={styles.button} onPress={() => onDelete(row)} />
      </>
    )}
  </View>
);

/**
 * Opens the same screen as 修改 does, but without params, whereas that button sends the whole
 * subscription along.
 */
export const AddSubscriptionRow = () => (
  <ZVTouchableOpacity accessibilityRole="button" style={styles.add} onPress={() => HttpUtils.navigate('AddSubscribePage')}>
    <Icon name="plus" size={16} color="#3675FC" />
    <Text style={styles.addText}>添加订阅</Text>
  </ZVTouchableOpacity>
);

/**
 * `minHeight` lets a row grow with its text, and `flex: 1` gives the name the width that the
 * buttons leave. The row has no padding on the right because a button of 44 around an icon of 18
 * already leaves (44 - 18) / 2 = 13 there.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#E4E7ED',
  },
  name: { flex: 1, paddingVertical: 12 },
  text: { fontSize: 16, color: '#333333' },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  add: { minHeight: 50, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  addText: { fontSize: 16, color: '#3675FC' },
});
