/*
 * Draws a sheet with the comments of one video, a list above a composer, and sends what is written
 * there. The text lives with the parent as `draft`; the sheet itself only remembers which comment
 * is expanded and steers the list and the composer through refs. Expanding a comment loads its
 * replies through `requests`, and the answer is taken only while that comment is still the
 * expanded one. A successful send ends the writing, empties the draft, refreshes the list and
 * tells the parent last.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ListHandle } from '@/components/list/ListView';
import { QueryList } from '@/components/list/QueryList';
import { RequestCover } from '@/components/screen/RequestCover';
import { useBackKey } from '@/components/screen/useBackKey';
import { Text } from '@/components/text/Text';
import { tellConnectionLost } from '@/services/http/connectionLost';
import { listOf } from '@/services/http/paging';
import type { ScreenRequests } from '@/services/http/ScreenRequests';
import { globals } from '@/base/globals';

import type { VideoComment, VideoReply } from '../video';
import { CommentComposer, type ComposerHandle } from './CommentComposer';
import { CommentRow } from './CommentRow';

type Props = {
  videoID: number | string;
  count: number;
  startsWriting: boolean;
  /** What is typed, which outlasts the panel. */
  draft: string;
  requests: ScreenRequests;
  onDraft(text: string): void;
  /** A comment was added. */
  onSent(): void;
  onClose(): void;
};

/** The one comment whose replies are all shown, which are none until they have arrived. */
type Expanded = { id: VideoComment['id']; replies: VideoReply[] };

/** What people say of a video, over its lower two thirds while it plays on. */
export function CommentPanel({ videoID, count, startsWriting, draft, requests, onDraft, onSent, onClose }: Props) {
  const list = useRef<ListHandle<VideoComment>>(null);
  const composer = useRef<ComposerHandle>(null);
  const [expanded, setExpanded] = useState<Expanded | null>(null);
  useBackKey(onClose);

  // Marks the comment as expanded with no replies before anything has arrived, so its row drops
  // the few it came with. One comment is open at a time: expanding 7 while 3 is open closes 3, and
  // a late answer for 3 then finds `last.id` at 7 and changes nothing.
  const expand = (id: VideoComment['id']) => {
    setExpanded({ id, replies: [] });
    requests.load(
      'video/getCommentDetails.do',
      { id, page: 1, pageSize: 10 },
      (replies) => setExpanded((last) => (last?.id === id ? { id, replies: listOf<VideoReply>(replies) } : last)),
      {
        background: true,
        failed: (error) => {
          // The first replies come back, with the way to ask again.
          setExpanded((last) => (last?.id === id ? null : last));
          // Told even if another comment has been expanded meanwhile, since the check of the id
          // guards the state alone.
          tellConnectionLost(error);
        },
      },
    );
  };
  // `replyID` is the comment being answered, or null if there is none. The draft is emptied only
  // on success; a failure just ends the writing, so the text is still there for another try.
  const send = (replyID: VideoComment['id'] | null) => {
    const stopWriting = () => composer.current?.stop();
    const showSent = () => {
      stopWriting();
      onDraft('');
      list.current?.refresh();
      // Answering comment 5 while 5 is open loads its replies anew, so that the new one can
      // appear. With nothing expanded and a null `replyID` the comparison is undefined with null,
      // which `===` tells apart, so nothing is loaded.
      if (expanded?.id === replyID) expand(replyID);
      onSent();
    };
    requests.submit('video/saveComment.do', { replyID, videoID, content: draft }, showSent, { failed: stopWriting });
  };

  return (
    <View testID="comments" style={[styles.panel, { top: globals.__ScreenHeight__ / 3 }]}>
      <Text style={styles.title}>{count ? `${count}条评论` : '暂无评论\n（快来抢第一条热论）'}</Text>
      <RequestCover requests={requests}>
        <QueryList<VideoComment>
          ref={list}
          action="video/getComment.do"
          query={{ videoID }}
          emptyView={() => null}
          keyboardDismissMode="on-drag"
          keyboardShouldPersistTaps="handled"
          renderItem={(comment) => (
            <CommentRow
              comment={comment}
              replies={expanded?.id === comment.id ? expanded.replies : undefined}
              onReply={() => composer.current?.reply(comment.id)}
              onExpand={() => expand(comment.id)}
            />
          )}
        />
      </RequestCover>
      <CommentComposer ref={composer} startsWriting={startsWriting} text={draft} onChangeText={onDraft} onSend={send} />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: 'white',
    overflow: 'hidden',
  },
  title: { padding: 12, fontSize: 16, textAlign: 'center', color: '#202020' },
});
