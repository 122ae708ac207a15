import type { ContactPhone, GoodsSourcePost } from '../../src/services/market/goodsSource';
import { accountOf } from '../accounts';
import { type Actions, Failure } from '../action';
import { findChannel } from '../data/commodities';
import { findGoodsSource, type GoodsSource, goodsSources } from '../data/goodsSources';
import { kilometres } from '../data/places';
import { pageOf } from '../paging';
import { isMember } from '../rights';
import { found } from '../search';

const postOf = ({ id, company, content, quantity, unit, photos, hits, updateTime }: GoodsSource): GoodsSourcePost => ({
  id,
  content,
  tradeAddress: id % 6 ? company.address : '',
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
  const wanted = goodsSources.filter(
    ({ channelId, company }) => (!id || String(id) === String(channelId)) && (!area || company.province === area),
  );
  return found(wanted, textsOf, search);
}

export const goodsSourceActions: Actions = {
  'goodsSource/sourceData.do': (body): GoodsSourcePost[] => {
    const sources = sourcesBy(body);
    const [lng, lat] = [Number(body.lng), Number(body.lat)];
    if (body.order === 'distance' && lng && lat) {
      const distance = ({ company }: GoodsSource) => kilometres({ lng, lat }, company);
      sources.sort((one, other) => distance(one) - distance(other));
    }
    return pageOf(sources, body).map(postOf);
  },

  'goodsSource/getPhone.do': ({ id }, session): ContactPhone => {
    const source = findGoodsSource(id);
    if (!source) throw new Failure('该货源已下架');
    const isAllowed = isMember(accountOf(session));
    return { ok: isAllowed, isCall: true, sms: isAllowed ? source.company.contacts[0].tel : null };
  },
};
