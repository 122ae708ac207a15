import { Compute } from '@/services/values/Compute';
import { isNum } from '@/services/values/checks';
import { asNumber } from '@/services/values/ids';

/** An element that decides what alloy scrap is worth, as the server names it. */
export type AlloyElement = { pid: number; name: string; symbol: string };

/** The elements that the server counts with, in the order in which it takes them. */
const PIDS = [9826, 13111, 1345, 7130, 7651, 15503, 9815, 1670];
export const ELEMENT_COUNT = PIDS.length;

/** What was typed for each element, in percent. */
export type Contents = Record<number, string | undefined>;

export const isKnown = ({ pid }: AlloyElement): boolean => PIDS.includes(asNumber(pid));

/** The text as it may stand in a field: a share between 0 and 100, or nothing. */
export function soundContent(typed: string): string {
  // Refused, the point of ".5" would leave a 5.
  const text = typed.replace(/^\./, '0.');
  const share = isNum(text) ? Number(text) : NaN;
  return share >= 0 && share <= 100 ? text : '';
}

const EXACT = 20;

/** Whether the shares add up to more than the whole, to the last decimal. */
export const isTooMuch = (contents: Contents): boolean => (Compute.reduceAdd(Object.values(contents), EXACT) ?? 0) > 100;

export const isEmpty = (contents: Contents): boolean => !Object.values(contents).some(Boolean);

/** All elements, as the estimate asks for them. */
export function alloyList(contents: Contents, elements: readonly AlloyElement[]) {
  return PIDS.map((pid) => ({
    symbol: elements.find((element) => asNumber(element.pid) === pid)?.symbol ?? null,
    content: contents[pid] ?? '',
  }));
}
