/*
 * Serves the requests of the self-media account screens: the home of an account with its articles
 * or videos, the user's own profile, and publishing or deleting. Both homes come from homeWith,
 * which picks the author, pages the items and adds the account's record, while articlesOf and
 * videosOf only shape the items. The changing actions run inside loggedIn and throw a Failure,
 * whose text is meant for the user, before anything is stored. Request fields arrive untyped, so
 * ids are compared as strings.
 */
import type { AccountReply, ZelvoAccountRecord, ZelvoArticleItem, ZelvoVideoItem } from '../../src/pages/media/accounts/account';
import { accountOf } from '../users/accounts';
import { type Action, type Actions, Failure, loggedIn } from '../action';
import { openThread, threadId } from '../media/comments';
import {
  articleChannels,
  type Author,
  authorOfCorp,
  deleteArticle,
  findArticleChannel,
  publishArticle,
  selfMediaArticles,
} from '../data/selfMedia';
import { deleteVideo, ownVideos } from '../data/selfMedia/videos';
import { withdrawVideo } from '../data/videos/supply';
import { titleIn } from '../requests/fields';
import { followedBy } from '../media/followers';
import { followedAuthors } from '../users/marks';
import { pageOf } from '../requests/paging';
import { decide, openAuthor, ownAuthor, reviewOf, submitProfile } from '../media/selfMediaAccounts';
import type { Session } from '../http/session';
import { uploadsIn } from '../media/uploads';

/**
 * Sent when no author is found; such a reply has an empty list and no zelvoSign record.
 */
const NOT_OPENED = 0;
const LONGEST_INTRODUCTION = 240;

/**
 * The fans are a stored number plus the follows marked here, so 120 old fans and 3 marks give 123.
 * The remark of the review is for the owner alone: for others the spread of false adds nothing,
 * and the key is absent.
 */
function accountRecord(author: Author, session: Session): ZelvoAccountRecord {
  const { zelvoSignID, corpID, nickname, avatar, introduction, zelvoSignLevel } = author;
  return {
    zelvoSignID,
    corpID,
    nickname,
    avatar,
    introduction,
    zelvoSignLevel,
    countFollows: followedBy(corpID).length,
    countFans: author.oldFans + followedAuthors.count(zelvoSignID),
    isFollow: followedAuthors.has(zelvoSignID, session.accountId),
    ...(corpID === session.accountId && { remark: reviewOf(author).remark }),
  };
}

/** The home of an account, with what it has published of one kind; without a `corpID` the user's own. */
const homeWith =
  <Item>(itemsOf: (author: Author) => Item[]): Action =>
  (body, session): AccountReply<Item> => {
    const account = accountOf(session);
    // A missing corpID and the user's own id lead to the same place, ownAuthor; another id is
    // looked up by authorOfCorp.
    const author = !body.corpID || String(body.corpID) === String(account?.id) ? ownAuthor(account) : authorOfCorp(body.corpID);
    if (!author) return { list: [], status: NOT_OPENED };
    const { status } = reviewOf(author);
    // The reply is complete before decide runs, so an owner sees the state as it was, and whatever
    // decide changes can show at the next request at the earliest. Visits by others do not call
    // decide.
    const reply = { list: pageOf(itemsOf(author), body), zelvoSign: accountRecord(author, session), status };
    if (author.corpID === account?.id) decide(author);
    return reply;
  };

/**
 * Articles hold a reference to their author, so the filter compares objects and not ids; a copied
 * author would match nothing.
 */
const articlesOf = (author: Author): ZelvoArticleItem[] =>
  selfMediaArticles
    .filter((article) => article.author === author)
    .map((article) => ({
      generalID: threadId(article),
      articleID: article.id,
      corpID: author.corpID,
      title: article.title,
      defaultPicUrl: article.picture,
      updateTime: article.time,
      hits: article.hits,
      nickname: author.nickname,
      eliteLevel: article.isPinned ? 1 : 0,
    }));

/**
 * corpID and nickname come after the spread, so they win over fields of the same name in the
 * video.
 */
const videosOf = ({ corpID, nickname }: Author): ZelvoVideoItem[] =>
  ownVideos(corpID).map((video) => ({ ...video, corpID, nickname }));

/** The one upload that a field names; addresses of other places are not taken. */
const uploadIn = (address: unknown) => uploadsIn(address)[0];

/** The picture that an account has had before, which need not be an upload. */
const keptAvatar = (address: unknown, author?: Author) =>
  author && String(address).endsWith(author.avatar.replace('@origin', '')) ? author.avatar : undefined;

export const selfMediaAccountActions: Actions = {
  'business/ZelvoSign.do': homeWith(articlesOf),
  'business/getMyZelvoVideo.do': homeWith(videosOf),
  'business/queryChannel.do': () => articleChannels,
  'business/queryChannel2.do': () => articleChannels,

  'business/saveOrUpdateZelvoSign.do': loggedIn(({ avatar, nickname, introduction }, session) => {
    const account = accountOf(session)!;
    const picture = uploadIn(avatar) ?? keptAvatar(avatar, ownAuthor(account));
    if (!picture) throw new Failure('请上传头像');
    if (!String(nickname ?? '').trim()) throw new Failure('请完善您的昵称');
    // Trimming serves only the check above; the nickname is passed on as typed. A longer
    // introduction is cut without an error, so of 300 characters the first 240 remain.
    submitProfile(account, {
      avatar: picture,
      nickname: String(nickname),
      introduction: String(introduction ?? '').slice(0, LONGEST_INTRODUCTION),
    });
    return true;
  }),

  'business/saveArticle.do': loggedIn(({ channelID, title, content, defaultPicUrl }, session) => {
    const author = openAuthor(accountOf(session));
    if (!author) throw new Failure('您尚未开通泽沃号');
    // The channel is looked up so that an unknown one is refused, and the article below takes the
    // id from the table instead of the request.
    const channel = findArticleChannel(channelID);
    if (!channel) throw new Failure('请选择一个类别');
    const article = publishArticle({
      author,
      channelID: channel.channelID,
      title: titleIn(title, '请输入一个标题'),
      body: String(content ?? ''),
      picture: uploadIn(defaultPicUrl) ?? '',
    });
    // The thread's id is derived from the article, so publishing has to come first.
    openThread(threadId(article));
    return true;
  }),

  'business/delZelvoSignNews.do': loggedIn(({ generalID }, session) => {
    const article = selfMediaArticles.find((one) => String(threadId(one)) === String(generalID));
    // An article of somebody else gives the same message as one that does not exist.
    if (!article || article.author.corpID !== session.accountId) throw new Failure('该文章不存在或已被删除');
    deleteArticle(article);
    return true;
  }),

  'business/delZelvoSignVideo.do': loggedIn(({ zelvoVideoID }, session) => {
    // Ownership is checked here, through the account id. withdrawVideo gets no account, so it may
    // run only after this has succeeded.
    if (!deleteVideo(zelvoVideoID, session.accountId!)) throw new Failure('该视频不存在或已被删除');
    withdrawVideo(zelvoVideoID);
    return true;
  }),
};
