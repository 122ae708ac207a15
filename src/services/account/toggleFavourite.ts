import { AlertUtils } from '@/services/alerts/AlertUtils';
import { toggle } from '@/services/account/toggle';

type Favourite = Pick<Parameters<typeof toggle>[1], 'isOn' | 'action' | 'fields' | 'done'>;

/** Marks something as a favourite, or takes the mark back after a question. */
export function toggleFavourite(screen: Parameters<typeof toggle>[0], { done, ...favourite }: Favourite): void {
  toggle(screen, {
    ...favourite,
    question: '是否取消收藏?',
    lists: 'favouritesDidUpdateData',
    done: (isFavorite, text) => {
      AlertUtils.alertWithMsg('操作成功');
      done(isFavorite, text);
    },
  });
}
