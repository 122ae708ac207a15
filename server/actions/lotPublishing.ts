import type { LotChoice } from '../../src/pages/disposal/publish/listing';
import type { ChannelVarieties, VarietyCategory } from '../../src/pages/disposal/publish/offer';
import type { OwnDisposalPost } from '../../src/pages/market/sources/QuanMyRelease';
import type { LotLabel } from '../../src/services/lots/lotSummary';
import { type Account, accountOf } from '../users/accounts';
import { type Actions, Failure, loggedIn } from '../action';
import { typedText } from '../data/articles/article';
import { published } from '../data/calendar';
import { findChannel } from '../data/commodities';
import { industries, infoTypes, type Lot, lots, noticeTypes, publishLot } from '../data/lots';
import type { Factory } from '../data/lots/factories';
import { type Ware, waresOf } from '../data/lots/wares';
import { placeIn } from '../data/places';
import { amountIn, neededIn, textIn, titleIn } from '../requests/fields';
import { SERVICE_CODE } from '../pictures/invitations';
import { uploadsIn } from '../media/uploads';

type Fields = Record<string, unknown>;

/** The choices of a form; the first one stands for none of them. */
const choicesOf = (texts: readonly string[]): LotChoice[] => ['全部', ...texts].map((text) => ({ text, value: text }));

const oneOf = <Text extends string>(texts: readonly Text[], choice: unknown): Text | '' =>
  texts.find((text) => text === choice) ?? '';

/** Province and city, which come as a list in a text. */
function regionIn(region: unknown): [province: string, city: string] {
  try {
    const names: unknown = JSON.parse(String(region));
    if (Array.isArray(names) && names.length === 2 && names.every((name) => typeof name === 'string' && name)) {
      return [names[0], names[1]];
    }
  } catch {
    // Answered as any other region that can't be read.
  }
  throw new Failure('请选择所在地');
}

/** The user as the company that a lot belongs to. */
function ownerFrom(account: Account, [province, city, district = '']: readonly string[], industry: string): Factory {
  return {
    ...placeIn(province + city),
    province,
    city,
    district,
    id: account.id,
    name: account.company || account.name,
    shortName: account.company || account.name,
    industry,
    contacts: [{ name: account.name, tel: account.sms, avatar: account.avatar }],
  };
}

/** The owner of a lot whose form asks for an industry. */
function ownerIn({ region, industryType }: Fields, account: Account): Factory {
  const industry = oneOf(industries, industryType);
  if (!industry) throw new Failure('请选择所属行业');
  return ownerFrom(account, regionIn(region), industry);
}

const wareFrom = ({ title }: Fields): Ware => ({
  name: textIn(title),
  infoType: '',
  quantity: 1,
  unit: '批',
  price: 0,
});

/** What all kinds of lots share, from the fields of a form. */
function publish(label: LotLabel, owner: Factory, body: Fields, facts: Partial<Lot>, notes = ''): string {
  const title = titleIn(body.title);
  const content = neededIn(body.content, '请填写资源描述');
  publishLot({
    label,
    title,
    owner,
    ware: wareFrom(body),
    noticeType: '',
    biddingMethod: '',
    price: '面议',
    pictures: uploadsIn(body.photo ?? body.imgUrl),
    video: uploadsIn(body.videoUrl)[0],
    content: typedText(content + notes),
    attachments: [],
    isCallable: true,
    membersOnly: false,
    ...facts,
  });
  return '发布成功';
}

const BY_THE_PIECE = ['台', '套', '条'];

/** Machines by the piece, and what is weighed or measured; each by a number of its own. */
const varieties = industries.flatMap((industry, index) =>
  waresOf(industry).map(({ name, unit }, ware) => ({
    id: (index + 1) * 100 + ware + 1,
    text: name,
    industry,
    category: BY_THE_PIECE.includes(unit) ? '设备' : '物资',
  })),
);
const varietyTree: VarietyCategory[] = ['设备', '物资'].map((text) => ({
  text,
  values: varieties.filter(({ category }) => category === text).map((variety) => ({ id: variety.id, text: variety.text })),
}));

/** The forms of the older board give the place as one text, and no industry but by the variety, if any. */
function publishOffer(body: Fields, account: Account): string {
  const { type, vid, unit, tradeAddress, price } = body;
  const place = textIn(tradeAddress).split(/[ ,]/);
  if (place.length < 2) throw new Failure('请选择所在地');
  const quantity = amountIn(body.quantity, '总量');
  const asked = price ? amountIn(price, '价格') : 0;
  const variety = varieties.find(({ id }) => String(id) === String(vid));
  const ware: Ware = { ...wareFrom(body), ...(variety && { name: variety.text }), quantity, unit: textIn(unit), price: asked };
  const industry = variety?.industry ?? '';
  const offer = { ware, price: asked ? `${asked}元/${ware.unit}` : '面议' };
  return publish(type === 'buy' ? 'buy' : 'sell', ownerFrom(account, place, industry), body, offer, `\n数量：${quantity}${ware.unit}`);
}

const APPROVED = 1;

/** Posts that are not on the board, by their status: those that await their review, and those that failed it. */
const UNLISTED: Record<number, Record<'sell' | 'buy', string>> = {
  2: { sell: '闲置龙门剪一台转让，可现场试机', buy: '求购二手抓钢机两台' },
  3: { sell: '废旧电机一批，价格电议', buy: '求购各类废料，有货请联系' },
};

/** What is published is approved at once; those who have been here for long have posts of the other outcomes, too. */
function ownPosts(account: Account, type: unknown, status: unknown): OwnDisposalPost[] {
  const side = type === 'buy' ? 'buy' : 'sell';
  if (status !== APPROVED) {
    const title = account.company && UNLISTED[Number(status)]?.[side];
    return title ? [{ title, updatetime: published(Number(status), '09:40').updateTime, tradeaddress: '江苏 无锡 江阴市' }] : [];
  }
  const own = lots.filter(({ label, owner }) => label === side && owner.id === account.id);
  return own.map(({ title, updateTime, owner }) => ({
    title,
    updatetime: updateTime,
    tradeaddress: `${owner.province} ${owner.city} ${owner.district}`,
  }));
}

export const lotPublishingActions: Actions = {
  'disposalNew/getIndustry.do': () => choicesOf(industries),
  'disposalNew/getInfoType.do': () => choicesOf(infoTypes),
  'disposalNew/getNoticeType.do': () => choicesOf(noticeTypes),

  'disposalNew/pubSalesNote.do': loggedIn((body, session) => {
    const { salesType, price, condition, brand, storage } = body;
    const quantity = amountIn(body.quantity, '数量');
    const facts = Object.entries({ 数量: `${quantity}吨/台`, 成色: condition, '品牌/型号': brand, 存放方式: storage });
    const notes = facts.filter(([, value]) => value).map(([name, value]) => `\n${name}：${value}`);
    const asked = price ? amountIn(price, '价格') : 0;
    const ware: Ware = { ...wareFrom(body), quantity, unit: '吨/台', price: asked };
    const offer = { ware, price: asked ? `${asked}元` : '面议' };
    return publish(salesType === 'buy' ? 'buy' : 'sell', ownerIn(body, accountOf(session)!), body, offer, notes.join(''));
  }),

  /** A notice of an auction differs from a factory's own only by what it says of its kind. */
  'disposalNew/pubArticle.do': loggedIn((body, session) => {
    const infoType = oneOf(infoTypes, body.infoType);
    const noticeType = oneOf(noticeTypes, body.noticeType);
    const ware = { ...wareFrom(body), infoType };
    return publish(infoType || noticeType ? 'auction' : 'dispose', ownerIn(body, accountOf(session)!), body, { ware, noticeType });
  }),

  'disposal/getVarietyNew.do': () => varietyTree,
  'disposal/getVarietyNewByType.do': ({ channelType }): ChannelVarieties => ({
    units: ['吨', '千克', '批'],
    varietyNews: (findChannel(channelType)?.varieties ?? []).map(({ id, name }) => ({ id, name })),
  }),
  'disposal/saveSell.do': loggedIn((body, session) => publishOffer(body, accountOf(session)!)),
  'disposal/saveSupplyAndDemand.do': loggedIn((body, session) => publishOffer(body, accountOf(session)!)),

  'disposal/supplyAndDemandList.do': loggedIn(({ type, status }, session) => ownPosts(accountOf(session)!, type, status)),

  'disposalNew/customerQRCode.do': () => ({ codeImg: `@origin${SERVICE_CODE}` }),
};
