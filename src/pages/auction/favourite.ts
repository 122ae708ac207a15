import { AlertUtils } from '@/services/alerts/AlertUtils';
import { askToUndo } from '@/services/alerts/askToUndo';
import type { ScreenRequests } from '@/services/http/ScreenRequests';

/** Marks something as a favourite, or takes the mark back after a question. */
export function toggleFavourite(
  requests: ScreenRequests,
  isFavorite: boolean | null | undefined,
  [action, fields]: readonly [action: string, fields: object],
  done: () => void,
): void {
  askToUndo(isFavorite && '是否取消收藏?', () =>
    requests.send(
      action,
      fields,
      () => {
        AlertUtils.alertWithMsg('操作成功');
        done();
      },
      { wish: !isFavorite },
    ),
  );
}
