import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { AccountName } from '@/components/selfMedia/AccountName';
import { AccountPortrait } from '@/components/selfMedia/AccountPortrait';
import { RecordView } from '@/components/status/ErrorBoundary';
import { Text } from '@/components/text/Text';
import { ZVTouchableHighlight } from '@/components/touch/ZVTouchableHighlight';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { listOf } from '@/services/http/paging';
import { navigate } from '@/services/links/navigation';
import { globals } from '@/base/globals';
import type { ScreenNavigation } from '@/base/navigationTypes';

import { answeredPerson, authorText, type CommentRecord, type Person } from './comment';

type Props = {
  item?: CommentRecord;
  /** The plain look of news articles: without portraits, and replies can't be answered. */
  isNew?: boolean;
  praisesCallback?(commentID: CommentRecord['commentID']): void;
  /** Starts a reply to that person, given as JSON and by name, under the comment with that id. */
  callback?(toUser: string, userName: string, commentID: CommentRecord['commentID']): void;
  navigation: ScreenNavigation;
};

/** A comment with the replies to it. */
export function CommentRowView({
  item = { commentID: '' },
  isNew = false,
  praisesCallback,
  callback,
  navigation,
}: Props) {
  const openPerson = (id: Person['id']) => {
    if (!isNew && id) navigate(navigation, 'MyZelvoIndexPage', { corpID: id });
  };
  const replyTo = (author: CommentRecord) =>
    callback?.(authorText(author), author.userName ?? '', item.commentID);
  const praise = ({ commentID, isPraise }: CommentRecord) => {
    const send = () => praisesCallback?.(commentID);
    if (isPraise) AlertUtils.alertWithMsg('是否取消点赞?', '是的', send, '放弃');
    else send();
  };
  const controls = (comment: CommentRecord) => (
    <Controls item={comment} onPraise={() => praise(comment)} onReply={() => replyTo(comment)} />
  );
  const drawReply = (reply: CommentRecord) => (
    <ZVTouchableHighlight
      underlayColor="#E4E7EC"
      disabled={isNew}
      style={styles.reply}
      onPress={() => replyTo(reply)}
    >
      <View>
        <ReplyText reply={reply} isNew={isNew} openPerson={openPerson} />
        <View style={styles.footer}>
          <Text style={styles.time}>{reply.dateTime}</Text>
          {!isNew && controls(reply)}
        </View>
      </View>
    </ZVTouchableHighlight>
  );
  const replies = listOf<CommentRecord>(item.listComment);

  return (
    <View style={styles.row} testID="comment-row">
      <ZVTouchableOpacity
        activeOpacity={isNew ? 1 : 0.7}
        style={styles.header}
        onPress={() => openPerson(item.corpID)}
      >
        {!isNew && <AccountPortrait avatar={item.avatar} zelvoSignLevel={item.zelvoSignLevel} size={40} />}
        <View style={styles.person}>
          <AccountName
            name={item.userName}
            zelvoSignLevel={isNew ? undefined : item.zelvoSignLevel}
            style={[styles.name, accent()]}
          />
          <Text style={styles.client}>{item.clientInfo}</Text>
        </View>
      </ZVTouchableOpacity>

      <Text style={styles.content} onPress={isNew ? undefined : () => replyTo(item)}>
        {item.content}
      </Text>
      {replies.length > 0 && (
        <View style={styles.replies}>
          {replies.map((reply, index) => (
            <RecordView key={reply?.commentID ?? `at ${index}`} record={reply} render={() => drawReply(reply)} />
          ))}
        </View>
      )}
      <View style={styles.footer}>
        <Text style={styles.time}>{item.dateTime}</Text>
        {controls(item)}
      </View>
    </View>
  );
}

const accent = () => ({ color: globals.__NAV_BAR_BG_COLOR__ });

type ReplyTextProps = { reply: CommentRecord; isNew: boolean; openPerson(id: Person['id']): void };

function ReplyText({ reply, isNew, openPerson }: ReplyTextProps) {
  const answered = answeredPerson(reply);
  const person = (name: Person['name'], id: Person['id']) => (
    <Text style={[styles.replyName, accent()]} onPress={isNew ? undefined : () => openPerson(id)}>
      {name}
    </Text>
  );
  return (
    <Text style={styles.replyText}>
      {(answered || isNew) && person(reply.userName, reply.corpID)}
      {answered && <Text style={styles.grey}> 回复 </Text>}
      {answered && person(answered.name, answered.id)}
      {(answered || isNew) && <Text style={styles.grey}> ：</Text>}
      {reply.content}
    </Text>
  );
}

type ControlsProps = { item: CommentRecord; onPraise(): void; onReply(): void };

function Controls({ item: { praises, isPraise }, onPraise, onReply }: ControlsProps) {
  return (
    <View style={styles.controls}>
      <ZVTouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={isPraise ? '取消点赞' : '点赞'}
        hitSlop={8}
        style={styles.praise}
        onPress={onPraise}
      >
        {Boolean(praises) && <Text style={styles.praises}>{praises}</Text>}
        <Icon name="praise" size={16} color={isPraise ? '#F43530' : '#9DA1A2'} />
      </ZVTouchableOpacity>
      <ZVTouchableOpacity accessibilityRole="button" hitSlop={8} onPress={onReply}>
        <Text style={[styles.replyButton, accent()]}>回复</Text>
      </ZVTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 15, paddingVertical: 12, backgroundColor: 'white' },
  header: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  person: { flex: 1 },
  name: { fontSize: 14 },
  client: { marginTop: 2, fontSize: 10, color: '#9DA1A2' },
  content: { marginTop: 8, fontSize: 14, lineHeight: 18, color: '#333333' },
  replies: { marginTop: 10, padding: 10, gap: 15, borderRadius: 4, backgroundColor: '#F3F5F8' },
  reply: { borderRadius: 4 },
  replyText: { fontSize: 12, lineHeight: 22, color: '#333333' },
  replyName: { fontSize: 14, fontWeight: 'bold' },
  grey: { fontSize: 12, color: '#808080' },
  footer: { flexDirection: 'row', alignItems: 'center', marginTop: 8 },
  time: { flex: 1, fontSize: 12, color: '#9DA1A2' },
  controls: { flexDirection: 'row', alignItems: 'center', gap: 18 },
  praise: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  praises: { fontSize: 12, color: '#9DA1A2' },
  replyButton: { fontSize: 12 },
});
