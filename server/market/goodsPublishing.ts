import type { Account } from '../users/accounts';
import { Failure } from '../action';
import { findChannel } from '../data/commodities';
import { goodsOf, type GoodsSource, publishGoods, userAsSeller } from '../data/goodsSources';
import { kilometres, type Place, placeIn } from '../data/places';
import { amountIn } from '../requests/fields';
import { uploadsIn } from '../media/uploads';

type Fields = Record<string, unknown>;

const UNITS = ['台', '吨', '千克', '批', '辆'];
const LONGEST = 150;
const LEAST_PHOTOS = 3;
/** A phone so near to the place that a form names is taken to be beside the goods. */
const NEAR_KM = 80;

/** Where goods lie: the phone knows it better than their address, unless its owner is elsewhere. */
function placeOf(address: string, { lng, lat }: Fields): Place {
  const place = placeIn(address);
  const [province, city, district] = address.split('-');
  const named = { ...place, province, city, district };
  const phone = { lng: Number(lng), lat: Number(lat) };
  return phone.lng && phone.lat && kilometres(phone, place) < NEAR_KM ? { ...named, ...phone } : named;
}

/** Uploads, and the files of what the user has published before, in the order in which they are named. */
function filesIn(addresses: unknown, earlier: readonly GoodsSource[]): string[] {
  const known = new Set(earlier.flatMap(({ photos, video }) => [...photos, video]));
  return String(addresses ?? '').split(',').flatMap((address) => {
    const own = address.replace(/^https?:\/\/[^/]+/, '@origin');
    return known.has(own) ? [own] : uploadsIn(address);
  });
}

/** Puts goods up for sale, from the fields of the app's form. */
export function publishFrom(body: Fields, account: Account): GoodsSource {
  const content = String(body.content ?? '').trim();
  const quantity = amountIn(body.quantity, '数量');
  const address = String(body.tradeAddress ?? '');
  const earlier = goodsOf(account.id);
  const photos = filesIn(body.photo, earlier);
  const channel = findChannel(body.VID);
  if (!content || content.length > LONGEST) throw new Failure('货源描述不能为空，且不能超过150字');
  if (photos.length < LEAST_PHOTOS) throw new Failure('图片不能少于三张');
  if (!channel) throw new Failure('请选择分类');
  if (!quantity) throw new Failure('数量不能为0');
  if (!UNITS.includes(String(body.unit))) throw new Failure('请选择单位');
  if (address.split('-').length !== 3) throw new Failure('请选择所在地');
  return publishGoods({
    channelId: channel.id,
    company: userAsSeller(account, placeOf(address, body), address),
    content,
    quantity,
    unit: String(body.unit),
    photos,
    video: filesIn(body.video, earlier)[0],
  });
}
