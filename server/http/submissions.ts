import type { Envelope } from './envelope';
import type { Session } from './session';

const KEPT = 1000;

/** What users have sent lately, by who sent it and its id; the oldest go first. */
const answers = new Map<string, Promise<Envelope>>();

/**
 * Answers something that is sent again, because the first answer got lost or is still to come, as the
 * first time, without doing it again. What was refused can be tried anew.
 */
export async function answerOnce(id: string, session: Session, act: () => Promise<Envelope>): Promise<Envelope> {
  const key = `${session.id} ${id}`;
  const known = answers.get(key);
  if (known) return known;
  const answer = act();
  answers.set(key, answer);
  for (const oldest of answers.keys()) {
    if (answers.size <= KEPT) break;
    answers.delete(oldest);
  }
  const reply = await answer;
  if (!reply.ok) answers.delete(key);
  return reply;
}
