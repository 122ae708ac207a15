/*
 * Turns comment records into HTML strings for the article page. `commentPart` builds a comment and
 * has `reply` build each answer under it, with the same link helpers for both. Taps are told apart
 * by made-up addresses, so the order of the fields between the bars must match what reads them.
 */
import { answeredPerson, type CommentRecord, type Person } from '@/components/comments/comment';
import { escapeHtml } from '@/services/html/cleanHtml';
import { listOf } from '@/services/http/paging';
import { wholeCharacters } from '@/services/values/texts';

import { glyph, image, link } from './markup';

const VERIFIED = 2;

type Author = Pick<CommentRecord, 'corpID' | 'avatar' | 'zelvoSignLevel'>;

/**
 * `inner` goes on as markup, so callers escape any text in it first.
 */
export const accountLink = (id: Person['id'], inner: string, name = '') =>
  link(`http://zelvo_number:${id ?? ''}`, inner, name);

/**
 * The check mark needs level 2 exactly, while `levelChip` takes any level above 0.
 */
export function portrait({ corpID, avatar, zelvoSignLevel }: Author): string {
  const face = avatar ? image(avatar) : glyph('person', 24);
  const badge = zelvoSignLevel === VERIFIED ? `<i>${glyph('check', 10)}</i>` : '';
  return accountLink(corpID, face + badge, 'portrait');
}

export const levelChip = (level?: number | null) => (level && level > 0 ? '<span class="chip">泽沃号</span>' : '');

/** Asks to answer the author of a comment or reply under the comment with that id. */
const replyLink = ({ corpID, userName }: CommentRecord, id: CommentRecord['commentID'], inner: string) =>
  link(`http://replay:${corpID ?? ''}|${encodeURIComponent(wholeCharacters(userName))}|${id}`, inner, 'answer');

const praiseLink = ({ commentID, isPraise, praises }: CommentRecord) =>
  link(
    `http://praise:${commentID}|${Boolean(isPraise)}`,
    `${praises ? escapeHtml(praises) : ''}${glyph('praise')}`,
    isPraise ? 'praise praised' : 'praise',
  );

/**
 * The second record is the comment above the reply, and its id goes into the answer links. Reply 6
 * by account 32 under comment 5 therefore links with 32 and 5, not 6.
 */
function reply(record: CommentRecord, { commentID }: CommentRecord): string {
  // With nobody answered, the names are left out and the reply starts with its text.
  const answered = answeredPerson(record);
  const tag = answered
    ? `${accountLink(record.corpID, escapeHtml(record.userName))} 回复 ${accountLink(answered.id, escapeHtml(answered.name))} : `
    : '';
  return `<div class="reply">${tag}${replyLink(record, commentID, escapeHtml(record.content))}
    <div class="line"><span>${escapeHtml(record.dateTime)}</span>${praiseLink(record)}${replyLink(record, commentID, '回复')}</div></div>`;
}

/** A comment with its replies. */
export function commentPart(record: CommentRecord): string {
  // Without replies this is an empty string, so the `replies &&` below adds no empty box.
  const replies = listOf<CommentRecord>(record.listComment).map((answer) => reply(answer, record)).join('');
  return `<div class="comment">${portrait(record)}<div class="said">
    <div class="line"><b>${accountLink(record.corpID, escapeHtml(record.userName))}</b>${levelChip(record.zelvoSignLevel)}
      <span class="time">${escapeHtml(record.dateTime)}</span></div>
    <div class="client">${escapeHtml(record.clientInfo)}</div>
    <p>${escapeHtml(record.content)}</p>
    ${replies && `<div class="replies">${replies}</div>`}
    <div class="line end">${praiseLink(record)}${replyLink(record, record.commentID, '回复')}</div></div></div>`;
}
