import type { LotChoice } from '../../src/pages/disposal/publish/listing';
import type { LotLabel } from '../../src/services/lots/lotSummary';
import { type Account, accountOf } from '../accounts';
import { type Actions, Failure, loggedIn } from '../action';
import { industries, infoTypes, type Lot, noticeTypes, publishLot } from '../data/lots';
import type { Factory } from '../data/lots/factories';
import type { Ware } from '../data/lots/wares';
import { placeIn } from '../data/places';
import { escapeHtml } from '../pages/layout';
import { SERVICE_CODE } from '../pictures/invitations';
import { uploadsIn } from '../uploads';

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
function ownerFrom(account: Account, region: unknown, industryType: unknown): Factory {
  const [province, city] = regionIn(region);
  const industry = oneOf(industries, industryType);
  if (!industry) throw new Failure('请选择所属行业');
  return {
    ...placeIn(province + city),
    province,
    city,
    district: '',
    id: account.id,
    name: account.company || account.name,
    shortName: account.company || account.name,
    industry,
    contacts: [{ name: account.name, tel: account.sms, avatar: account.avatar }],
  };
}

const paragraphs = (text: string) =>
  text.split('\n').map((line) => `<p>${escapeHtml(line)}</p>`).join('');

const textIn = (value: unknown) => (typeof value === 'string' ? value.trim() : '');

const wareFrom = ({ title }: Record<string, unknown>): Ware => ({
  name: textIn(title),
  infoType: '',
  quantity: 1,
  unit: '批',
  price: 0,
  photo: 'lot',
});

/** What all kinds of lots share, from the fields of a form. */
function publish(label: LotLabel, account: Account, body: Record<string, unknown>, facts: Partial<Lot>, notes = ''): string {
  const [title, content] = [textIn(body.title), textIn(body.content)];
  if (!title) throw new Failure('标题不能为空');
  if (!content) throw new Failure('请填写资源描述');
  publishLot({
    label,
    title,
    owner: ownerFrom(account, body.region, body.industryType),
    ware: wareFrom(body),
    noticeType: '',
    biddingMethod: '',
    price: '面议',
    pictures: uploadsIn(body.photo ?? body.imgUrl),
    video: uploadsIn(body.videoUrl)[0],
    content: paragraphs(content + notes),
    attachments: [],
    isCallable: true,
    membersOnly: false,
    ...facts,
  });
  return '发布成功';
}

export const lotPublishingActions: Actions = {
  'disposalNew/getIndustry.do': () => choicesOf(industries),
  'disposalNew/getInfoType.do': () => choicesOf(infoTypes),
  'disposalNew/getNoticeType.do': () => choicesOf(noticeTypes),

  'disposalNew/pubSalesNote.do': loggedIn((body, session) => {
    const { salesType, price, quantity, condition, brand, storage } = body;
    if (!/^\d{1,8}$/.test(String(quantity))) throw new Failure('请填写数量');
    const facts = Object.entries({ 数量: `${quantity}吨/台`, 成色: condition, '品牌/型号': brand, 存放方式: storage });
    const notes = facts.filter(([, value]) => value).map(([name, value]) => `\n${name}：${value}`);
    const asked = /^\d{1,8}$/.test(String(price ?? '')) ? Number(price) : 0;
    const ware: Ware = { ...wareFrom(body), quantity: Number(quantity), unit: '吨/台', price: asked };
    const offer = { ware, price: asked ? `${asked}元` : '面议' };
    return publish(salesType === 'buy' ? 'buy' : 'sell', accountOf(session)!, body, offer, notes.join(''));
  }),

  /** A notice of an auction differs from a factory's own only by what it says of its kind. */
  'disposalNew/pubArticle.do': loggedIn((body, session) => {
    const infoType = oneOf(infoTypes, body.infoType);
    const noticeType = oneOf(noticeTypes, body.noticeType);
    const ware = { ...wareFrom(body), infoType };
    return publish(infoType || noticeType ? 'auction' : 'dispose', accountOf(session)!, body, { ware, noticeType });
  }),

  'disposalNew/customerQRCode.do': () => ({ codeImg: `@origin${SERVICE_CODE}` }),
};
