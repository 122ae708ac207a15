import { now } from '../data/calendar';

type Message = { id: number; type: string; text: string; time: string };

let lastId = 780_000;
const boxes = new Map<number, Message[]>();

/** What the service has told an account about its own doings, the latest first. */
export const messagesOf = (accountId?: number): readonly Message[] => boxes.get(accountId ?? 0) ?? [];

export function tell(accountId: number, text: string): void {
  const message = { id: ++lastId, type: 'message', text, time: now().slice(5) };
  boxes.set(accountId, [message, ...messagesOf(accountId)]);
}
