import type { FuturesCompany } from '../../../src/pages/futures/account';
import { picture } from '../../pictures';
import { members } from './members';

const FIRST_ID = 693_001;

const OFFERS = [
  '黑色产业链服务专家，钢厂和贸易商套期保值方案一对一设计',
  '在华东设有十二家营业部，开户当天即可交易',
  '专注有色和废金属企业，提供点价与基差贸易服务',
  '手续费透明，支持手机开户和远程风险测评',
  '二十年交割经验，仓单质押和串换一站办理',
  '为中小企业提供场外期权和保险加期货服务',
];

/** Brokers that open accounts for the app's users; some by a talk, some on a page of their own. */
export const brokers: readonly FuturesCompany[] = members.slice(0, 10).map((company, index) => {
  const id = FIRST_ID + index;
  const hasOwnPage = index % 4 === 3;
  return {
    id,
    company,
    introduction: OFFERS[index % OFFERS.length],
    iconUrl: picture('logo', id),
    clickEvent: hasOwnPage ? 1 : 2,
    webUrl: hasOwnPage ? `@origin/data2/futuresBroker.html?id=${id}` : '',
  };
});

export const findBroker = (id: unknown) => brokers.find((broker) => String(broker.id) === String(id));
