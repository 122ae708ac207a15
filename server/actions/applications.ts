import { accountOf } from '../users/accounts';
import { type Actions, Failure, loggedIn } from '../action';
import { companiesIn, enlist, findCompany } from '../data/companies';
import { placeIn } from '../data/places';
import { companiesWhere, tradeOfSection } from '../data/scrapBases';
import { tell } from '../users/messages';
import { uploadsIn } from '../media/uploads';

/** Makers apply with less than scrap bases and the companies of a directory do. */
const MAKER = 10;

const textOf = (value: unknown) => String(value ?? '').trim();

/** The text of a field that must not be empty. */
function needed(value: unknown, problem: string): string {
  const text = textOf(value);
  if (!text) throw new Failure(problem);
  return text;
}

function photosIn(addresses: unknown, problem: string): string[] {
  const photos = uploadsIn(addresses);
  if (!photos.length) throw new Failure(problem);
  return photos;
}

export const applicationActions: Actions = {
  'business/saveApply.do': loggedIn((body, session) => {
    const isMaker = Number(body.type) === MAKER;
    if (!isMaker) photosIn(body.license, '请上传您的营业执照');
    const photos = isMaker ? [] : photosIn(body.images, '请上传您的场地图片');
    const name = needed(body.corpName, '名称不能为空');
    const address = needed(body.address, '请填写详细地址');
    const tel = needed(body.sms, '请留下您的联系方式');

    const { id: ownerId, name: owner, avatar } = accountOf(session)!;
    enlist({
      ...placeIn(address),
      ownerId,
      trade: isMaker ? 'steel' : tradeOfSection(body.pId),
      name,
      address,
      photos,
      introduction: textOf(body.introduction),
      buys: textOf(body.buy),
      sells: textOf(body.sell),
      contacts: [{ name: owner, tel, avatar }],
    });
    tell(ownerId, `您的申请已通过，${name}已收录。`);
    return '申请已通过';
  }),

  'business/saveBaseInquiry.do': loggedIn((body, session) => {
    const base = findCompany(body.toCorpID);
    if (!base) throw new Failure('没有找到该基地');
    const photos = photosIn(body.image, '请上传货源图片');
    if (!(Number(body.quantity) > 0)) throw new Failure('请填写货物吨数');
    const from = needed(body.address, '请选择货源地');
    const goods = `${from}，${Number(body.quantity)}吨，${photos.length}张图片。${textOf(body.content)}`;

    const there = companiesWhere(companiesIn('yard'), { province: base.province, city: base.city });
    const asked = body.sendAll ? [base, ...there.filter((other) => other !== base)] : [base];
    const { id, name, sms } = accountOf(session)!;
    for (const { ownerId, name: company } of asked) {
      if (ownerId) tell(ownerId, `${name}（${sms}）向${company}询价：${goods}`);
    }
    tell(id, `已向${base.name}${asked.length > 1 ? `等${asked.length}家基地` : ''}询价：${goods}`);
    return '询价已发出';
  }),
};
