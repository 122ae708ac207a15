import type { Actions } from '../action';
import { picture } from '../pictures';
import { promote } from '../memberships/promotions';

const ad = (number: number, linkUrl: string, probability = 100) => ({
  imgUrl: picture('ad', number),
  linkUrl,
  showTitlebar: true,
  probability,
});

/** A slot holds lists of ads, each under the slot's name or that name with a suffix. */
const slot = (name: string, ...ads: ReturnType<typeof ad>[]) => ({ [name]: { [name]: ads } });

const always = (...given: Parameters<typeof promote>) => ({ ...promote(...given), probability: 100 });

/** Low pictures, as between the rows of a list. */
const prices = always('prices');
const bases = always('bases');
const conference = always('conference');
const mall = always('mall');

/** The app knows the points mall by the end of its picture's address. */
const mallStrip = { ...mall, linkUrl: '', imgUrl: `${mall.imgUrl}?jifenshangcheng.png` };

const quoteAds = (channelId: number, ...ads: ReturnType<typeof ad>[]) => ({ [`IQuoteAD${channelId}`]: ads });

const marketAds = (channelId: number, ...ads: ReturnType<typeof ad>[]) => ({ [`IZelvoIQuoteAD${channelId}`]: ads });

/** Above the tabs of the sections. */
const SECTION_AD = 1287;

const HOUR_MS = 3_600_000;

export const adActions: Actions = {
  'corp/startupAD.do': () => [ad(1, '@origin/data2/mall/index.do', 30), ad(2, '', 20)],

  /** One ad for a place that has an id of its own. */
  'corp/getADMobile.do': ({ id }) => (id === SECTION_AD ? prices : ad(Number(id) || 0, 'mobilepay')),

  /** The ads of such a place, which turn. */
  'corp/getADMobileList.do': () => [always('prices', 'banner'), always('conference', 'banner')],

  'corp/mobileAd.do': () => ({
    interval: HOUR_MS,
    config: {
      IIndexPopAD: {
        IIndexPopAD1: [always('conference', 'poster')],
      },
      ...slot('IIndexMinGan', always('membership')),
      ...slot('IIndexZhiShu', bases),
      ...slot('IZelvoPurchaseSellAD', mall, bases),
      ...slot('IZelvoPurchaseBuyAD', bases),
      ...slot('IfeibxgAD', mall),
      ...slot('TInboxAD', ad(4, 'mobilepay')),
      INewsAD: { INewsAD: [conference, bases], INewsAD21: [prices] },
      TNewsAD: {
        TNewsAD: [ad(7, 'quan')],
        TNewsAD21_0: [
          { ...mall, content: '积分商城上新：签到积分可兑换好礼' },
          { ...bases, content: '废钢基地直供：找货源，联系商家' },
        ],
      },
      INewsDAD: { INewsDAD21: [ad(8, '@origin/data2/mall/index.do', 60), ad(13, '@origin/map/zvduvavav_map.jsp', 40)] },
      ...slot('IIndexMyADDuvavav', bases),
      IduvavavAD: { IduvavavAD: [prices, bases], IduvavavAD5: [prices] },
      ...slot('ISetAD', ad(9, '@origin/data2/mall/index.do')),
      ...slot('ISubscribe', ad(10, 'mobilepay')),
      IQuoteAD: {
        ...quoteAds(21, mallStrip, prices, bases),
        ...quoteAds(98, mall),
        ...quoteAds(11, conference),
        ...quoteAds(52, bases, mall),
      },
      IProjectAD: { IProjectAD: [ad(12, 'project')], IProjectAD11_461: [prices, bases] },
      IZelvoIQuoteAD: { ...marketAds(0, mall), ...marketAds(21, mall, prices), ...marketAds(98, conference), ...marketAds(52, bases) },
    },
  }),
};
