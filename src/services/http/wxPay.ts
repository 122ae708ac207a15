import { callBack, type PlainCallback, requestJson } from './requestJson';
import { sessionSettled } from './session';

/** Fetches an order from the pay server. */
export async function wxPay(address: string, callback: PlainCallback): Promise<void> {
  const settling = sessionSettled();
  if (settling) await settling;
  return callBack(requestJson(address, { method: 'GET' }), callback);
}
