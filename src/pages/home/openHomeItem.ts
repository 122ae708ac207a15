import type { NewsItem } from '@/components/feed/pressRow';
import { ActionUtils } from '@/services/links/ActionUtils';
import { openItem } from '@/services/links/openItem';
import type { LinkSource } from '@/services/links/serverLinks';

/** Offers and lots say when they were marked as read, so that the row turns grey at once. */
const TELLS = /^(?:sell$|dis_)/;

/** Opens what a row of the home's feeds is about. */
export function openHomeItem(item: NewsItem, source: LinkSource): void {
  if (item.type === 'ad') ActionUtils.intentAction(source, item.link, item.showTitlebar);
  else openItem(item.type, item.id, 'mixed', TELLS.test(item.type) ? { isFromModule0: true } : undefined);
}
