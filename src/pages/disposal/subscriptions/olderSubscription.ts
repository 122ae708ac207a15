import type { BasePage } from '@/components/screen/BasePage';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { ToastUtils } from '@/services/alerts/ToastUtils';

/** A subscription of the older board; its choices are texts with commas between them. */
export type CorpDisposalSubscription = {
  id: number | string;
  title: string;
  /** Kinds of disposals. */
  type?: string | null;
  /** Industries. */
  channel?: string | null;
  /** Areas. */
  category?: string | null;
  search?: string | null;
  push?: boolean;
};

/** Deletes a subscription once the user has agreed. */
export function askToDelete(screen: BasePage, { id, title }: CorpDisposalSubscription, done: () => void): void {
  const remove = () =>
    screen.requests.send<string>('disposal/deleteCorpDisposa.do', { id }, (text) => {
      done();
      ToastUtils.show(text);
    });
  AlertUtils.alertWithMsg(`是否删除『${title}』订阅项`, '删除', remove, '取消');
}
