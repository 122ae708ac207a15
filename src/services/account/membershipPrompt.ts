import { AlertUtils } from '@/services/alerts/AlertUtils';
import { HttpUtils } from '@/services/http/HttpUtils';
import { navigate } from '@/services/links/navigation';
import { __APP_MODAL_BOX_NOTIFICATION__, events } from '@/base/events';
import type { RouteName, Transition } from '@/base/navigationTypes';

/** What users without the right to something are told, and how they can answer. */
const REASONS = {
  trialOver: {
    text: '您的试用期已过，加入泽沃尊贵会员，随时随地看数据。',
    accept: '立即购买',
    decline: '下次再说',
  },
  closedArticle: {
    text: '您暂无权限查看此文章！如需查看可点击下方购买按钮',
    accept: '立即购买',
    decline: '下次再说',
  },
  membersOnly: { text: '本功能仅供正式会员使用！是否升级正式会员？', accept: '是的', decline: '取消' },
  customersOnly: { text: '本功能仅供正式客户使用！是否升级正式用户？', accept: '是的', decline: '取消' },
  closedFunction: { text: '对不起，此功能只向泽沃正式会员开放', accept: '确定', decline: '取消' },
};

/** Stands for the channel where nothing tells which one the user lacks: the shop then begins without a choice. */
export const UNKNOWN_CHANNEL = 0;

export type MembershipOffer = {
  reason?: keyof typeof REASONS;
  /** The channel whose membership is proposed; without one the buyer chooses. */
  channel?: number | string;
  /** The screen that sells the right, and what it is opened with. */
  route?: RouteName;
  data?: unknown;
  transition?: Transition;
  /** Takes the place of opening a screen. */
  onAccept?(): void;
  /** Other words on the buttons than usual for this reason. */
  accept?: string;
  decline?: string;
  /** Puts the button that declines first. */
  declineFirst?: boolean;
};

/** What the shop is opened with. Only the usual one is known to sell channels. */
function dataOf({ channel, route, data }: MembershipOffer): unknown {
  if (channel === undefined && (route || data)) return data;
  return { guessVid: { id: channel ?? UNKNOWN_CHANNEL } };
}

/** Tells a user without the right to something so, and offers the membership that brings it. */
export function offerMembership({ reason = 'trialOver', declineFirst, ...offer }: MembershipOffer = {}): void {
  const { text, accept, decline } = { ...REASONS[reason], ...offer };
  const open = () => {
    const { navigation } = HttpUtils;
    if (navigation) navigate(navigation, offer.route ?? 'PurchasePage', dataOf(offer), offer.transition);
  };
  const onAccept = offer.onAccept ?? open;
  // The login on the way here may have told that the membership runs out, which this says as well.
  events.emit(__APP_MODAL_BOX_NOTIFICATION__, { action: 'close' });
  if (declineFirst) AlertUtils.alertWithMsg(text, decline, null, accept, onAccept);
  else AlertUtils.alertWithMsg(text, accept, onAccept, decline);
}
