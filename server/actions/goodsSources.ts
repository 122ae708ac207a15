/*
 * Serves the goods that sellers offer: searching, details, the seller's phone number, favourites,
 * reports, and publishing or taking down one's own. Searches run through sourcesBy and single
 * items through sourceBy, which throws once an item is gone. Nearly all answers are shaped by
 * postOf. The last two actions give the same goods to the older market page, which names its
 * filters differently.
 */
import type { SubChannelColumn, SupplyRow } from '../../src/pages/market/sources/subChannel';
import type { AdRecord } from '../../src/services/ads/storedAds';
import type { ContactPhone, GoodsSourceDetail, GoodsSourcePost } from '../../src/services/market/goodsSource';
import { accountOf } from '../users/accounts';
import { type Actions, Failure, loggedIn } from '../action';
import { channels, findChannel } from '../data/commodities';
import { findGoodsSource, goodsOf, type GoodsSource, goodsSources, takeDownGoods } from '../data/goodsSources';
import { kilometres } from '../data/places';
import { publishFrom } from '../market/goodsPublishing';
import { pageOf } from '../requests/paging';
import { hasVerifiedName } from '../users/realNames';
import { mayCallSellers } from '../memberships/rights';
import { favourites } from '../users/savedItems';
import { found } from '../requests/search';
import { regions } from './olderBoard';
import { isWithin } from './regions';
import { promote } from '../memberships/promotions';

/** Some leave their address out. */
const postOf = ({ id, company, content, quantity, unit, photos, hits, updateTime }: GoodsSource): GoodsSourcePost => ({
  id,
  content,
  tradeAddress: company.ownerId || id % 6 ? company.address : '',
  quantity,
  unit,
  photo: photos.join(','),
  hits,
  updateTime,
});

const textsOf = ({ channelId, content, company }: GoodsSource) => [
  findChannel(channelId)!.name,
  content,
  company.address,
  company.name,
];

/** What a search text, a channel and a province leave. */
function sourcesBy({ id, area, search }: { id?: unknown; area?: unknown; search?: unknown }): GoodsSource[] {
  // Each filter counts only if given, and both must hold. The filter also makes a new array, so
  // callers may sort the result without disturbing the stored order.
  const wanted = goodsSources.filter(
    ({ channelId, company }) => (!id || String(id) === String(channelId)) && (!area || company.province === area),
  );
  return found(wanted, textsOf, search);
}

function sourceBy(id: unknown): GoodsSource {
  const source = findGoodsSource(id);
  if (!source) throw new Failure('该货源已下架');
  return source;
}

/**
 * Takes the first few of the three promotions. Its caller passes the channel's id modulo 4, so 7
 * gives three ads and 8 none; an absent id becomes NaN, which slice treats as 0.
 */
const channelAds = (number: number): AdRecord[] =>
  (['prices', 'mall', 'bases'] as const)
    .slice(0, number)
    .map((promotion) => ({ ...promote(promotion), probability: 100 }));

/**
 * The column names are the fields under which querySell gets the choices back.
 */
const subChannels: SubChannelColumn[] = [
  { name: 'category', values: regions.values },
  { name: 'vid', values: channels.map(({ id, name }) => ({ id, name })) },
];

/** A province or a city, as the first of these columns names it. */
const isAt = ({ company }: GoodsSource, region: unknown) =>
  isWithin(company, region, null) || isWithin(company, null, region);

export const goodsSourceActions: Actions = {
  'goodsSource/sourceAd.do': ({ vid }) => channelAds(Number(vid) % 4),

  'goodsSource/sourceData.do': (body): GoodsSourcePost[] => {
    const sources = sourcesBy(body);
    // Absent coordinates become NaN, which counts as false below, so without a position the usual
    // order stays.
    const [lng, lat] = [Number(body.lng), Number(body.lat)];
    if (body.order === 'distance' && lng && lat) {
      const distance = ({ company }: GoodsSource) => kilometres({ lng, lat }, company);
      // Sorted before paging, so the nearest goods of all stand on the first page, not just the
      // nearest of each page.
      sources.sort((one, other) => distance(one) - distance(other));
    }
    return pageOf(sources, body).map(postOf);
  },

  'goodsSource/detail.do': ({ id }, session): GoodsSourceDetail => {
    const source = sourceBy(id);
    const { channelId, company, photos, video } = source;
    // Counted before the row is made, so the answer includes this visit.
    source.hits++;
    return {
      ...postOf(source),
      video,
      imgUrl: photos[0],
      isFavorite: favourites.has(source.id, accountOf(session)),
      VID: channelId,
      lng: company.lng,
      lat: company.lat,
    };
  },

  'goodsSource/getPhone.do': ({ id }, session): ContactPhone => {
    const { company, isCall } = sourceBy(id);
    // Without the right to call, the number itself stays out of the answer; isCall is told either
    // way.
    const isAllowed = mayCallSellers(accountOf(session));
    return { ok: isAllowed, isCall, sms: isAllowed ? company.contacts[0].tel : null };
  },

  'goodsSource/setFavorite.do': loggedIn(({ id }, session) => {
    const { id: sourceId, company, content } = sourceBy(id);
    // The title is put together here because the favourite is saved with its own text.
    const item = { kind: 'goods', id: sourceId, title: `${company.shortName}：${content}` } as const;
    return favourites.toggle(item, accountOf(session)!) ? '收藏成功' : '已取消收藏';
  }),

  'goodsSource/accusation.do': ({ sourceID, reason }) => {
    // Called only for its Failure when the goods are gone; the result is not needed.
    sourceBy(sourceID);
    if (!reason) throw new Failure('请选择举报类型');
    return true;
  },

  'goodsSource/hasAuthName.do': loggedIn((_body, session): boolean => hasVerifiedName(accountOf(session))),

  'goodsSource/saveSource.do': loggedIn((body, session) => {
    const account = accountOf(session)!;
    // The page can ask hasAuthName beforehand, but publishing does not rely on that and checks
    // again.
    if (!hasVerifiedName(account)) throw new Failure('请先完成实名认证');
    return publishFrom(body, account).id;
  }),

  'goodsSource/mySourceData.do': loggedIn((body, session): GoodsSourcePost[] =>
    pageOf(goodsOf(accountOf(session)!.id), body).map(postOf),
  ),

  'goodsSource/delSource.do': loggedIn(({ id }, session) => {
    const source = sourceBy(id);
    // Being logged in is not enough: the company behind the goods must belong to this account.
    if (source.company.ownerId !== accountOf(session)!.id) throw new Failure('只能下架自己的货源');
    takeDownGoods(source);
    return true;
  }),

  'business/getType.do': (): SubChannelColumn[] => subChannels,

  'business/querySell.do': ({ vid, keyword, category, page }): { sell: SupplyRow[] } => {
    // An unknown channel becomes undefined and so filters nothing, whereas sourceData, which
    // passes the id as it came, finds no goods for it. The region is applied after the search,
    // since it may name a province or a city.
    const sources = sourcesBy({ id: findChannel(vid)?.id, search: keyword }).filter((source) => !category || isAt(source, category));
    return { sell: pageOf(sources, { page }).map((source) => ({ ...postOf(source), sellID: source.id })) };
  },
};
