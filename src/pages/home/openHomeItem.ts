import type { NewsItem } from '@/components/feed/pressRow';
import { ActionUtils } from '@/services/links/ActionUtils';
import { openItem } from '@/services/links/openItem';
import type { LinkSource } from '@/services/links/serverLinks';

/** These say when they were marked as read, so that the row turns grey at once. */
const LOTS = /^dis_/;
const OFFERS_AND_LOTS = /^(?:sell$|dis_)/;

const open = (tells: RegExp) => (item: NewsItem, source: LinkSource): void => {
  if (item.type === 'ad') ActionUtils.intentAction(source, item.link, item.showTitlebar);
  else openItem(item.type, item.id, 'mixed', tells.test(item.type) ? { isFromModule0: true } : undefined);
};

/** Opens what a row of the home's feeds is about. */
export const openHomeItem = open(OFFERS_AND_LOTS);

/** The same for the lists behind them, which show no read marks. */
export const openListedItem = open(LOTS);
