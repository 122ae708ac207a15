import type { CommentRecord } from '../../src/components/comments/comment';
import type { Account } from '../users/accounts';
import { daysToPrices, minutesAgo, minutesSince, now } from '../data/calendar';
import { opinionsOn } from '../data/opinions';
import { findReading } from '../data/readings';
import { authorOfCorp, findSelfMediaArticle } from '../data/selfMedia';
import { findVideo, videoCategories } from '../data/videos/editorial';
import { praisedComments } from '../users/marks';
import { picture } from '../pictures';
import { openAuthor } from './selfMediaAccounts';

type Comment = {
  commentID: number;
  corpID: number;
  userName: string;
  avatar: string;
  clientInfo: string;
  content: string;
  dateTime: string;
  zelvoSignLevel: number;
  /** The praises of the people that the sample data makes up. */
  oldPraises: number;
  /** Whom a reply answers, as JSON of a name and an id. */
  toUser?: string;
  listComment: Comment[];
};

const READERS = ['江阴老陈', '唐山鑫达刘敏', '废钢小王', '马鞍山顺发', '沈阳老郑', '佛山金源黄生', '无锡不锈钢张', '西南电炉小唐'];
const PHONES = ['来自 Android 客户端', '来自 iPhone 客户端'];

/** Who writes, and on what phone. */
type Writer = { account: Account; isIphone?: boolean };

/** How many comments the articles have to begin with, by turns. */
const LENGTHS = [3, 7, 24, 0, 12, 2, 5, 1];

const threads = new Map<string, Comment[]>();
let lastId = 90_000_000;

const FIRST_THREAD = 500_000;

/** The comment thread of an article has an id of its own. */
export const threadId = ({ id }: { id: number }) => id + FIRST_THREAD;

/** Some readers write themselves, but nobody comments on what is their own. */
function madeUp(commentID: number, minutes: number, content: string, author?: string): Comment {
  const turn = commentID + Math.floor(commentID / 100) * 3 + 1;
  const reader = (READERS[turn % READERS.length] === author ? turn + 1 : turn) % READERS.length;
  const corpID = 30001 + reader;
  return {
    commentID,
    corpID,
    userName: READERS[reader],
    avatar: authorOfCorp(corpID)?.avatar ?? (reader % 3 ? picture('person', 30 + reader) : ''),
    clientInfo: PHONES[commentID % 2],
    content,
    dateTime: minutesAgo(minutes),
    zelvoSignLevel: [0, 1, 0, 2][reader % 4],
    oldPraises: (commentID * 5) % 9,
    listComment: [],
  };
}

/** What people comment on under that id, and when it appeared. */
function subjectOf(generalID: number) {
  const video = findVideo(generalID);
  if (video) {
    return { title: video.title, channel: videoCategories.find(({ id }) => id === video.categoryID)?.name, updateTime: video.publishedAt };
  }
  const { title = '', channel, updateTime } = findReading(generalID - FIRST_THREAD) ?? {};
  return { title, channel, updateTime };
}

const PACE = 13;
const ANSWERED_AFTER = 6;

/** People write one after another once something has appeared, and then no more. */
function madeUpThread(generalID: number): Comment[] {
  const { updateTime, ...subject } = subjectOf(generalID);
  const newest = 7 + ((generalID * 7) % 50);
  const age = minutesSince(updateTime);
  const length = Math.min(LENGTHS[generalID % LENGTHS.length] ?? 0, Math.max(0, Math.ceil((age - newest) / PACE)));
  const since = Number.isFinite(age) ? Math.max(0, age - newest - length * PACE) : 0;
  const author = findSelfMediaArticle(generalID - FIRST_THREAD)?.author.nickname;
  const opinions = opinionsOn({ ...subject, day: daysToPrices(since + newest) }, length, generalID);
  return opinions.map(([content, answer], at) => {
    const minutes = since + newest + at * PACE;
    const comment = madeUp(generalID * 100 + at + 1, minutes, content, author);
    if (!answer) return comment;
    const reply = madeUp(generalID * 100 + at + 51, minutes - ANSWERED_AFTER, answer, author);
    const toUser = JSON.stringify({ name: comment.userName, id: comment.corpID });
    return { ...comment, listComment: [{ ...reply, toUser }] };
  });
}

/** The comments on whatever has that id, newest first. */
function threadOf(generalID: unknown): Comment[] {
  const key = String(generalID);
  const known = threads.get(key) ?? madeUpThread(Number(key));
  threads.set(key, known);
  return known;
}

/** Something that a user has published is without comments at first. */
export const openThread = (generalID: number): void => void threads.set(String(generalID), []);

/** A comment as that reader sees it. */
function seenBy(account: Account | undefined, comment: Comment): CommentRecord {
  const { oldPraises, listComment, ...shown } = comment;
  return {
    ...shown,
    praises: oldPraises + praisedComments.count(comment.commentID),
    isPraise: praisedComments.has(comment.commentID, account?.id),
    listComment: listComment.map((reply) => seenBy(account, reply)),
  };
}

export function commentsOf(generalID: unknown, account?: Account): CommentRecord[] {
  return threadOf(generalID).map((comment) => seenBy(account, comment));
}

export function countComments(generalID: unknown): number {
  return threadOf(generalID).reduce((sum, { listComment }) => sum + 1 + listComment.length, 0);
}

/** Adds a comment, or a reply to the one with that id; answers whether there was one to reply to. */
export function addComment(
  generalID: unknown,
  { account, isIphone }: Writer,
  content: string,
  answered?: { commentID: unknown; toUser?: string | null },
): boolean {
  const thread = threadOf(generalID);
  const parent = answered && thread.find(({ commentID }) => String(commentID) === String(answered.commentID));
  if (answered && !parent) return false;
  const author = openAuthor(account);
  const comment: Comment = {
    commentID: ++lastId,
    corpID: account.id,
    userName: author?.nickname ?? account.name,
    avatar: author?.avatar ?? account.avatar,
    clientInfo: PHONES[isIphone ? 1 : 0],
    content,
    dateTime: now(),
    zelvoSignLevel: author?.zelvoSignLevel ?? 0,
    oldPraises: 0,
    listComment: [],
  };
  if (!parent) {
    thread.unshift(comment);
  } else {
    const toUser = answered?.toUser ?? JSON.stringify({ name: parent.userName, id: parent.corpID });
    parent.listComment.push({ ...comment, toUser });
  }
  return true;
}

