import { Failure } from '../action';

/** As much as the app's page for a text takes. */
const LONGEST_TITLE = 240;
const WHOLE_NUMBER = /^\d{1,9}$/;

/** What a field of a request holds as a text; empty if it holds anything else. */
export const textIn = (value: unknown): string =>
  typeof value === 'string' || typeof value === 'number' ? String(value).trim() : '';

/** A text that must be given; `problem` is told if it isn't. */
export function neededIn(value: unknown, problem: string): string {
  const text = textIn(value);
  if (!text) throw new Failure(problem);
  return text;
}

export function titleIn(value: unknown, problem = '标题不能为空'): string {
  const title = neededIn(value, problem);
  if (title.length > LONGEST_TITLE) throw new Failure(`标题不能超过${LONGEST_TITLE}字`);
  return title;
}

/** A quantity or a price, which the form calls by that name. */
export function amountIn(value: unknown, name: string): number {
  const digits = neededIn(value, `${name}不能为空`);
  if (!WHOLE_NUMBER.test(digits)) throw new Failure(`${name}只能是不超过9位的整数`);
  return Number(digits);
}
