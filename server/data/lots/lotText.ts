/*
 * Builds the HTML body of a lot from its label, owner, ware and deadline. The label picks the
 * opening sentence, and whether it is 'buy' decides the rest: a purchase gets terms of delivery
 * and no photo, while the other labels get a photo and terms for viewing, payment and removal.
 */
import type { LotLabel } from '../../../src/services/lots/lotSummary';
import { photoOf } from '../../pictures';
import type { Factory } from './factories';
import type { Ware } from './wares';

type Facts = { label: LotLabel; owner: Factory; ware: Ware; deadline: string };

const INTRODUCTIONS: Record<LotLabel, (facts: Facts) => string> = {
  // A quantity of 1 is a single whole thing, so "一批" is left out.
  sell: ({ owner, ware }) => `我司在${owner.city}有${ware.name}${ware.quantity === 1 ? '' : '一批'}，现对外转让，欢迎实地看货。`,
  buy: ({ owner, ware }) => `我司长期收购${ware.name}，以${owner.city}为主，周边可上门看货，现款结算。`,
  dispose: ({ owner, ware }) => `${owner.name}因设备更新与场地调整，对${ware.name}进行集中处置，现公告如下。`,
  auction: ({ owner, ware }) => `受${owner.name}委托，对其${ware.name}公开征集受让方，诚邀具备资质的单位参加。`,
};

const row = (...cells: (string | number)[]) => `<tr>${cells.map((cell) => `<td>${cell}</td>`).join('')}</tr>`;

/** The text of a lot, as the board's editor leaves it: addresses and phone numbers are no links yet. */
export function lotText(facts: Facts): string {
  const { label, owner, ware, deadline } = facts;
  // Factories have one or two contacts. Only the rules for sellers read this one, so a purchase
  // also works with an empty list.
  const [contact] = owner.contacts;
  const isBought = label === 'buy';
  const rules = isBought
    ? ['来货请附照片与吨位，报价当日有效。', '货到过磅，现款结清。']
    : [
        `看货时间：工作日9:00至16:00，请提前一天预约，联系${contact.name}，${contact.tel}。`,
        '成交后5个工作日内付清货款，10个工作日内清场。',
        '拆除、装车与运输由买方负责，须遵守厂区安全规定。',
      ];
  return `<p>${INTRODUCTIONS[label](facts)}</p>
<table class="w252">${row('名称', '数量', '单位', '所在地')}${row(ware.name, ware.quantity, ware.unit, owner.district)}</table>
${isBought ? '' : `<p><img src="${photoOf(ware.name, owner.id)}"></p>`}
<p class="cell_header">${isBought ? '收购说明' : '交易须知'}</p>
${rules.map((rule, index) => `<p>${index + 1}、${rule}</p>`).join('')}
<p>${isBought ? '有效期至' : '报名截止'}：${deadline}</p>`;
}
