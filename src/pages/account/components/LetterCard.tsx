/*
 * Draws one letter from its props and keeps no state. The text and the phone number, which calls
 * when pressed, are there for everyone; hasRight adds the blocks for the replies and the foot with
 * the answer button. Answering itself is left to the owner through onReply.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { callPhone } from '@/services/device/phone';

/**
 * Has no id, so the card keys replies by their place in the list. That suits a list that only
 * grows at its end; reordered replies would swap keys.
 */
type LetterReply = { message?: string | null; datetime?: string | null };

export type LetterItem = {
  id: number | string;
  message?: string | null;
  /** The phone number given with the letter. */
  sms?: string | null;
  datetime?: string | null;
  /**
   * Null, absent and empty all come out as a card without reply blocks, since the map call is
   * optional.
   */
  letterBoxReplyList?: LetterReply[] | null;
};

/**
 * onReply carries no argument, so the owner must bind it to the letter of this card if it needs to
 * know which one is answered.
 */
type Props = { letter: LetterItem; hasRight: boolean; onReply(): void };

/** A letter; who may answer it also sees when it came and what was answered. */
export function LetterCard({ letter, hasRight, onReply }: Props) {
  const { message, sms, datetime, letterBoxReplyList } = letter;
  return (
    <View style={styles.card}>
      <Text style={styles.message}>
        {message}（
        <Text accessibilityRole="link" style={styles.link} onPress={() => callPhone(sms)}>
          {sms}
        </Text>
        ）
      </Text>
      {hasRight &&
        letterBoxReplyList?.map((reply, index) => (
          <View key={index} style={styles.reply}>
            <Text style={styles.message}>
              <Text style={styles.quiet}>总经理回复：</Text>
              {reply.message}
            </Text>
            <Text style={[styles.quiet, styles.replyTime]}>{reply.datetime}</Text>
          </View>
        ))}
      {hasRight && (
        <View style={styles.foot}>
          <Text style={styles.quiet}>{datetime}</Text>
          <Text accessibilityRole="button" style={[styles.link, styles.answer]} onPress={onReply}>
            回复
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 10, marginHorizontal: 12, padding: 14, borderRadius: 8, backgroundColor: 'white' },
  message: { fontSize: 15, lineHeight: 22, color: '#333333' },
  link: { color: '#149ce1' },
  reply: { marginTop: 10, padding: 10, borderRadius: 6, backgroundColor: '#F2F3F5' },
  quiet: { fontSize: 13, color: 'gray' },
  replyTime: { marginTop: 4, textAlign: 'right' },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 10 },
  answer: { paddingHorizontal: 6, paddingVertical: 4, fontSize: 15, fontWeight: 'bold' },
});
