/*
 * Serves the editors' videos with their categories, praises and comments. Stored videos and
 * comment records are reshaped into what the screens expect by summary, detail and comment, mostly
 * after paging, so the work is done for one page. Praises are kept in a store of this module,
 * while comments live in threads named by the videoID. Lists and comments are open to visitors;
 * praising and commenting need a login and an existing video.
 */
import type {
  CategoryReply,
  VideoComment,
  VideoDetail,
  VideoHomeReply,
  VideoReply,
  VideoSummary,
} from '../../src/pages/media/videos/video';
import type { CommentRecord } from '../../src/components/comments/comment';
import { type Account, accountOf } from '../users/accounts';
import { type Actions, Failure, loggedIn } from '../action';
import { addComment, commentsOf, countComments } from '../media/comments';
import { coverOf, filmOf } from '../data/videos/clips';
import { editorialVideos, type EditorialVideo, findVideo, videoCategories } from '../data/videos/editorial';
import { Marks } from '../users/marks';
import { pageOf } from '../requests/paging';
import { found } from '../requests/search';

const LONGEST = 500;
/** How many replies stand under a comment before all of them are asked for. */
const REPLIES_AT_FIRST = 1;

const praisedVideos = new Marks();

/**
 * Gives undefined for an unknown id: a summary then lacks its name, while detail cannot do without
 * a category.
 */
const categoryOf = (id: unknown) => videoCategories.find((category) => String(category.id) === String(id));

const summary = ({ videoID, clip, title, updateTime, hits, categoryID }: EditorialVideo): VideoSummary => ({
  videoID,
  photo: `@origin/${coverOf(clip)}`,
  title,
  name: categoryOf(categoryID)?.name,
  updateTime,
  hits,
});

/**
 * clip and praises are split off because they go out in another form, as url and as part of
 * praiseCount: 30 stored praises and 2 marks give 32.
 */
function detail({ clip, praises, ...video }: EditorialVideo, account?: Account): VideoDetail {
  const { videoID, categoryID, title, intro, updateTime } = video;
  // Relies on each video having a listed category; for another id the destructuring would throw.
  const { icon, name } = categoryOf(categoryID)!;
  return {
    ...{ videoID, categoryID, title, intro, updateTime, icon, name },
    url: filmOf(clip),
    description: intro,
    createAt: updateTime,
    isPraise: praisedVideos.has(videoID, account?.id),
    praiseCount: praises + praisedVideos.count(videoID),
    commentCount: countComments(videoID),
  };
}

const remark = ({ userName, content, dateTime }: CommentRecord): VideoReply => ({
  name: userName,
  content,
  updateTime: dateTime,
});

const repliesTo = ({ listComment }: CommentRecord) => (listComment ?? []) as CommentRecord[];

/**
 * Carries the first reply as a preview; the others are asked for through getCommentDetails with
 * this id.
 */
const comment = (record: CommentRecord): VideoComment => ({
  ...remark(record),
  id: record.commentID,
  videoComments: repliesTo(record).slice(0, REPLIES_AT_FIRST).map(remark),
});

/** The replies to a comment on any of the videos. */
function repliesOf(id: unknown): VideoReply[] {
  // The request names a comment but no video, so the threads are searched one by one. Just
  // top-level comments are compared: the id of a reply, like an unknown one, ends in an empty
  // list.
  for (const { videoID } of editorialVideos) {
    const asked = commentsOf(videoID).find(({ commentID }) => String(commentID) === String(id));
    if (asked) return repliesTo(asked).map(remark);
  }
  return [];
}

/** The videos that the editors make. */
export const videoActions: Actions = {
  'video/indexList.do': (body): VideoHomeReply => ({
    videoCategories: [...videoCategories],
    videoList: pageOf(found(editorialVideos, ({ title, intro }) => [title, intro], body.search), body).map(summary),
  }),

  'video/queryCategoriesVideo.do': (body): CategoryReply => ({
    videoCategory: categoryOf(body.id),
    videoList: pageOf(editorialVideos.filter(({ categoryID }) => String(categoryID) === String(body.id)), body).map(summary),
  }),

  /** The video that is asked for, and on the following pages those after it. */
  'video/getVideoDetail.do': (body, session) => {
    // An unknown id gives -1, which Math.max turns into 0, so the list starts at the first video.
    // For the video at index 3, paging starts there and goes on with index 4.
    const first = editorialVideos.findIndex(({ videoID }) => String(videoID) === String(body.videoID));
    const account = accountOf(session);
    return pageOf(editorialVideos.slice(Math.max(0, first)), body).map((video) => detail(video, account));
  },

  'video/praise.do': loggedIn(({ videoID }, session) => {
    if (!findVideo(videoID)) throw new Failure('该视频已下架');
    praisedVideos.toggle(videoID, session.accountId!);
    // Asked after the toggle, so the reply is the new state: true for a praise given, false for
    // one taken back.
    return praisedVideos.has(videoID, session.accountId);
  }),

  'video/getComment.do': (body) => pageOf(commentsOf(body.videoID), body).map(comment),

  'video/getCommentDetails.do': (body) => pageOf(repliesOf(body.id), body),

  'video/saveComment.do': loggedIn(({ replyID, videoID, content }, session) => {
    // The trimmed text is what gets checked, measured and stored: blanks alone count as empty, 500
    // characters pass and 501 do not.
    const text = String(content ?? '').trim();
    if (!findVideo(videoID)) throw new Failure('该视频已下架');
    if (!text) throw new Failure('请输入评论内容');
    if (text.length > LONGEST) throw new Failure(`评论内容不能超过${LONGEST}字`);
    const writer = { account: accountOf(session)!, isIphone: session.isIphone };
    // With a replyID the text becomes an answer to that comment, without one a comment of its own.
    const answered = replyID ? { commentID: replyID } : undefined;
    // A falsy result is reported as a deleted comment, the one that was to be answered.
    if (!addComment(videoID, writer, text, answered)) throw new Failure('该评论已被删除');
    return true;
  }),
};
