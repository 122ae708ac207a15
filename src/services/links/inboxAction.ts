import type { InboxItem } from '@/services/storage/inbox';
import { HttpUtils } from '@/services/http/HttpUtils';
import { askToCall } from '@/services/device/phone';
import { afterTransitions } from '@/base/afterTransitions';

/** Opens what a message of the inbox is about; prices and short messages say it all themselves. */
export function inboxAction({ type, text, time, link }: Pick<InboxItem, 'type' | 'text' | 'time' | 'link'>): void {
  if (type === 'zvh') HttpUtils.navigate('MyZelvoIndexPage', { url: link });
  if (!link) return;
  if (type === 'news' || type === 'zvhNew') {
    const source = type === 'zvhNew' && { isFromBusiness: 'zelvo' };
    const data = { title: text, id: link, time, hasRight: true };
    afterTransitions(() => HttpUtils.navigate('NewsContentPage2', { data, ...source }));
  } else if (type === 'quan') {
    askToCall(`是否需要拨打电话: ${link}`, link, '确定');
  } else if (type === 'pelko_sell') {
    HttpUtils.navigate('SteelScrapDetailPage', { id: link });
  } else if (type === 'web') {
    HttpUtils.navigate('QuanPage', { url: link });
  }
}
