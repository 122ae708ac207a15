import { listOf } from '@/services/http/paging';

/** A comment, or a reply to one. */
export type CommentRecord = {
  commentID: number | string;
  /** Its author's account. */
  corpID?: number | string | null;
  userName?: string | null;
  avatar?: string | null;
  clientInfo?: string | null;
  content?: string | null;
  dateTime?: string | null;
  praises?: number | null;
  isPraise?: boolean | null;
  zelvoSignLevel?: number | null;
  /** Whom a reply answers, as JSON of a `Person`. */
  toUser?: string | null;
  listComment?: CommentRecord[] | null;
};

export type Person = { name?: string | null; id?: number | string | null };

/** Whether the user praises one of those comments or of their replies; nothing where it isn't among them. */
export function isPraised(comments: unknown, id: CommentRecord['commentID']): boolean | undefined {
  const all = listOf<CommentRecord>(comments).flatMap((comment) => [comment, ...listOf<CommentRecord>(comment.listComment)]);
  const found = all.find(({ commentID }) => String(commentID) === String(id));
  return found && Boolean(found.isPraise);
}

const isWritten = (value: unknown): value is string | number => typeof value === 'string' || typeof value === 'number';

/** Null for a comment that answers nobody; a text that can't be read names nobody. Users can send any. */
export function answeredPerson({ toUser }: CommentRecord): Person | null {
  if (!toUser) return null;
  try {
    const { name, id } = JSON.parse(toUser) as Record<keyof Person, unknown>;
    return { name: isWritten(name) ? String(name) : null, id: isWritten(id) ? id : null };
  } catch {
    return {};
  }
}

export function authorText({ userName, corpID }: CommentRecord): string {
  return JSON.stringify({ name: userName, id: corpID });
}
