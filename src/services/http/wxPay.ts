import { callBack, type PlainCallback, requestJson } from './requestJson';

/** Fetches an order from the pay server. */
export function wxPay(address: string, callback: PlainCallback): Promise<void> {
  return callBack(requestJson(address, { method: 'GET' }), callback);
}
