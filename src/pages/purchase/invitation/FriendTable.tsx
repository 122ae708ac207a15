/*
 * Draws a three-column table whose head stays put while the rows scroll beneath it. One helper,
 * row, draws the head as well as the friends, and its cells share the width equally, so the
 * columns line up. Colours, sizes and the hint come from the caller, which also has to limit the
 * height through style for the rows to scroll.
 */
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { FittedText } from '@/components/text/FittedText';
import { Text } from '@/components/text/Text';

import type { InvitedFriend } from './friends';

const COLUMNS = ['好友名称', '登录时间', '好友状态'];
/**
 * The length of a day written as YYYY-MM-DD; whatever follows in logindate is cut off, and a null
 * one gives an empty cell.
 */
const DATE_LENGTH = 10;

type TableLook = {
  head: string;
  text: string;
  size: number;
  /** Lies behind the head and every second row. */
  tint?: string;
};

type Props = {
  friends: readonly InvitedFriend[];
  look: TableLook;
  /** What stands under "暂无邀请好友". */
  hint: string;
  hintSize: number;
  hintTop: number;
  style?: StyleProp<ViewStyle>;
};

/** Who came by the user's invitation; the rows scroll by themselves. */
export function FriendTable({ friends, look, hint, hintSize, hintTop, style }: Props) {
  // Cells come in the order of COLUMNS. Where the look has no tint, a tinted row gets an undefined
  // background and looks like the others.
  const row = (cells: (string | null | undefined)[], color: string, isTinted: boolean) => (
    <View style={[styles.row, isTinted && { backgroundColor: look.tint }]}>
      {cells.map((cell, column) => (
        <View key={column} style={styles.cell}>
          <FittedText style={[styles.text, { fontSize: look.size, color }]}>{cell}</FittedText>
        </View>
      ))}
    </View>
  );
  // Counted from 0, rows 1, 3, 5 and so on are tinted, which leaves the first friend plain beneath
  // the tinted head. Rows are keyed by position, since a friend carries no id.
  return (
    <View style={style}>
      {row(COLUMNS, look.head, true)}
      <ScrollView nestedScrollEnabled testID="invited-friends">
        {friends.map(({ sms, logindate, rolename }, index) => (
          <View key={index}>{row([sms, String(logindate ?? '').slice(0, DATE_LENGTH), rolename], look.text, index % 2 === 1)}</View>
        ))}
        {!friends.length && (
          <View style={{ paddingTop: hintTop }}>
            {['暂无邀请好友', hint].map((line) => (
              <Text key={line} style={[styles.hint, { fontSize: hintSize, color: look.text }]}>
                {line}
              </Text>
            ))}
          </View>
        )}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 8, paddingVertical: 9 },
  cell: { flex: 1, paddingHorizontal: 3 },
  text: { textAlign: 'center' },
  hint: { marginBottom: 6, textAlign: 'center' },
});
