import { AlertUtils } from '@/services/alerts/AlertUtils';
import type { ScreenRequests } from '@/services/http/ScreenRequests';
import { toShare } from '@/services/sharing/share';

/** Has a document made of a listing and offers it to WeChat. */
export function exportListing(
  requests: ScreenRequests,
  title: string,
  [action, fields]: readonly [action: string, fields: object],
): void {
  requests.send<unknown>(action, fields, (reply) => {
    const answer = String(reply ?? '');
    if (/^https?:\/\//.test(answer)) toShare(null, '我在用泽沃资讯查看信息，强烈推荐', title, answer);
    // Without a document the reply holds a text for the user.
    else AlertUtils.alertWithMsg(answer || '导出失败');
  });
}
