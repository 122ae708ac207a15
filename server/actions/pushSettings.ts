import type { PushCategory } from '../../src/pages/account/PushSettingsPage';
import { type Actions, Failure } from '../action';
import { Marks } from '../users/marks';
import type { Session } from '../http/session';

const CATEGORIES: Omit<PushCategory, 'enable'>[] = [
  { attrID: 1, title: '钢厂调价', subtitle: '关注的钢厂调整废钢采购价时通知我' },
  { attrID: 2, title: '短信报价', subtitle: '订阅的品种有新报价时通知我' },
  { attrID: 3, title: '市场快讯', subtitle: '重要的行业新闻和政策' },
  { attrID: 4, title: '处置信息', subtitle: '符合订阅条件的拍卖、招标和处置公告' },
  { attrID: 5, title: '期货提醒', subtitle: '自选合约的开盘与收盘行情' },
  { attrID: 6, title: '互动消息', subtitle: '评论、回复和点赞' },
];

/** Who has switched which category off. Visitors count by their phone. */
const switchedOff = new Marks<string>();
const phoneOf = ({ accountId, id }: Session) => String(accountId ?? id);

export const pushSettingActions: Actions = {
  'mobile/getPushMap.do': (_body, session): PushCategory[] =>
    CATEGORIES.map((category) => ({
      ...category,
      enable: !switchedOff.has(category.attrID, phoneOf(session)),
    })),

  'mobile/push.do': ({ attrID }, session) => {
    if (!CATEGORIES.some((category) => category.attrID === attrID)) throw new Failure('参数错误');
    switchedOff.toggle(attrID, phoneOf(session));
    return true;
  },
};
