import { globals } from '@/base/globals';

import { callAction, type RequestBody, type ResponseEnvelope } from './dataServer';
import { sessionSettled } from './session';
import { systemHeaders } from './systemHeaders';

type Answer = Promise<ResponseEnvelope | null>;

/** An answer that nobody has come for by then is too old to show. */
const FRESH_MS = 10_000;

const answers = new Map<string, Answer>();

/** Another user may get another answer. */
const questionOf = (action: string, params: RequestBody) =>
  JSON.stringify([action, params, globals.userInfo?.corpID ?? null]);

/**
 * Sends a request before the view that makes it is drawn. When the view then asks the same, it gets this answer,
 * as if it had asked by itself; a request that has failed by then is made anew.
 */
export function askAhead(action: string, params: RequestBody): Answer {
  const question = questionOf(action, params);
  const send = async () => {
    await sessionSettled();
    return callAction(action, params, systemHeaders());
  };
  const answer = send();
  answers.set(question, answer);
  const forget = () => {
    if (answers.get(question) === answer) answers.delete(question);
  };
  void answer.then((reply) => (reply ? setTimeout(forget, FRESH_MS) : forget()));
  return answer;
}

/** The answer to what was asked ahead, which may still be on its way. It serves once. */
export function takeAnswer(action: string, params: RequestBody): Answer | undefined {
  if (!answers.size) return undefined;
  const question = questionOf(action, params);
  const answer = answers.get(question);
  answers.delete(question);
  return answer;
}
