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

/** Null for a comment that answers nobody; a text that can't be read names nobody. */
export function answeredPerson({ toUser }: CommentRecord): Person | null {
  if (!toUser) return null;
  try {
    return (JSON.parse(toUser) as Person | null) ?? {};
  } catch {
    return {};
  }
}

export function authorText({ userName, corpID }: CommentRecord): string {
  return JSON.stringify({ name: userName, id: corpID });
}
