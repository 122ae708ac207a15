import { HttpUtils } from '@/services/http/HttpUtils';
import { openHistory } from '@/services/quotes/openHistory';
import { globals } from '@/base/globals';

export type QuoteCard = {
  pid?: number | string | null;
  name?: string;
  avg?: unknown;
  uad?: unknown;
};

/** The name of the card behind all others, which leads to more of them. */
export const MORE_TEXT = '更多数据';
/** Cards that lead to the data terminal on the web. */
const TERMINAL_CARDS = [40126, 23615, 39840, 23946, 47077];

/** The data terminal of the logged-in user's company; nothing for anybody else. */
export function toZelvoData(): void {
  if (!globals.userInfo) return;
  const action = `duvavav/dataTerminal.do?corpID=${globals.userInfo.corpID}`;
  HttpUtils.navigate('QuanPage', {
    url: HttpUtils.getUrlWithAction(action),
    showWebViewTitleBar: true,
  });
}

/** Opens what a quote card stands for. `parentPid` is the section that the card lies in. */
export function productAction(card: QuoteCard, parentPid?: number | string): void {
  const { pid, name, avg: price, uad } = card;
  if (!pid && name !== MORE_TEXT) return;
  const product = Number(pid);
  if (TERMINAL_CARDS.includes(product)) toZelvoData();
  else if (product === -1) HttpUtils.navigate('SteelDataIndexPage', { pName: name, pid });
  else if (product === -2) HttpUtils.navigate('FuturePage1', { pName: name });
  else if (name === MORE_TEXT) HttpUtils.navigate('IndustryDataPage', { pid: parentPid });
  else openHistory({ id: pid, item: name, price, uad });
}
