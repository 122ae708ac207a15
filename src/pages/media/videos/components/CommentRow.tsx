/*
 * Draws one comment and, in grey boxes under it, its replies, all through the same `Remark`. The
 * replies come from the prop once it is given and from the comment itself until then. The row
 * keeps no state: a tap on either kind of button goes to the parent, which answers an expansion by
 * passing `replies`.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { keepFocus } from '@/native/input/keepFocus';
import { listOf } from '@/services/http/paging';

import type { VideoComment, VideoReply } from '../video';

type Props = {
  comment: VideoComment;
  /** All replies, once they were asked for; until then a few of them stand here. */
  replies?: VideoReply[];
  onReply(): void;
  onExpand(): void;
};

/** A comment on a video with its replies. */
export function CommentRow({ comment, replies, onReply, onExpand }: Props) {
  // An empty array counts as given, because `??` passes over null and undefined alone: while the
  // replies are loading the row shows neither replies nor a button to expand. With `replies`
  // undefined and two replies in the comment, both are drawn and each has that button.
  return (
    <View testID="comment" style={styles.row}>
      <Remark {...comment}>
        <ZVTouchableOpacity {...keepFocus} accessibilityRole="button" hitSlop={10} onPress={onReply}>
          <Text style={styles.small}>回复</Text>
        </ZVTouchableOpacity>
      </Remark>
      {(replies ?? listOf<VideoReply>(comment.videoComments)).map((reply, index) => (
        <View key={index} testID="reply" style={styles.reply}>
          <Remark {...reply} />
          {!replies && (
            <ZVTouchableOpacity {...keepFocus} accessibilityRole="button" style={styles.expand} onPress={onExpand}>
              <Text style={styles.link}>展开全部回复</Text>
              <Icon name="chevron-down" size={12} color="#3675FC" />
            </ZVTouchableOpacity>
          )}
        </View>
      ))}
    </View>
  );
}

/**
 * Serves comments and replies alike. `children` land in the foot beside the time, which is how a
 * comment gets its reply button while a reply, given none, ends with its time. A missing name
 * leaves just the label before it.
 */
const Remark = ({ name, content, updateTime, children }: VideoReply & { children?: React.ReactNode }) => (
  <>
    <Text style={styles.name}>{`用户：${name ?? ''}`}</Text>
    <Text style={styles.content}>{content}</Text>
    <View style={styles.foot}>
      <Text style={styles.small}>{updateTime}</Text>
      {children}
    </View>
  </>
);

const styles = StyleSheet.create({
  row: { paddingHorizontal: 15, paddingVertical: 12 },
  name: { fontSize: 14, color: 'grey' },
  content: { marginTop: 4, fontSize: 15, color: '#202020' },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 16, marginTop: 6 },
  small: { fontSize: 12, color: 'grey' },
  reply: { marginTop: 8, padding: 10, borderRadius: 6, backgroundColor: '#F4F4F4' },
  expand: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4, marginTop: 8 },
  link: { fontSize: 12, color: '#3675FC' },
});
