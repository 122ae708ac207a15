import type { Actions } from '../action';
import { promote } from '../memberships/promotions';

type Ad = ReturnType<typeof promote> & { probability: number; content?: string };

const always = (...given: Parameters<typeof promote>): Ad => ({ ...promote(...given), probability: 100 });

/** A slot holds lists of ads, each under the slot's name or that name with a suffix. */
const slot = (name: string, ...ads: Ad[]) => ({ [name]: { [name]: ads } });

/** Low pictures, as between the rows of a list. */
const prices = always('prices');
const bases = always('bases');
const conference = always('conference');
const mall = always('mall');

/** The app knows the points mall by the end of its picture's address. */
const mallStrip = { ...mall, linkUrl: '', imgUrl: `${mall.imgUrl}?jifenshangcheng.png` };

const quoteAds = (channelId: number, ...ads: Ad[]) => ({ [`IQuoteAD${channelId}`]: ads });

const marketAds = (channelId: number, ...ads: Ad[]) => ({ [`IZelvoIQuoteAD${channelId}`]: ads });

/** Above the tabs of the sections. */
const SECTION_AD = 1287;
/** Above the news around the clock. */
const ROLLING_NEWS_AD = 1336;

const HOUR_MS = 3_600_000;

export const adActions: Actions = {
  'corp/startupAD.do': (_, { isIphone }): Ad[] => {
    const place = isIphone ? 'iphoneStartPage' : 'startPage';
    return [
      { ...promote('mall', place), probability: 30 },
      { ...promote('bases', place), linkUrl: '', probability: 20 },
    ];
  },

  /** One ad for a place that has an id of its own. */
  'corp/getADMobile.do': ({ id }) => (Number(id) === SECTION_AD ? prices : always('membership', Number(id) === ROLLING_NEWS_AD ? 'bases' : 'notices')),

  /** The ads of such a place, which turn. */
  'corp/getADMobileList.do': () => [always('prices', 'banner'), always('conference', 'banner')],

  'corp/mobileAd.do': () => ({
    interval: HOUR_MS,
    config: {
      IIndexPopAD: {
        IIndexPopAD1: [always('conference', 'poster')],
      },
      ...slot('IIndexMinGan', always('membership', 'section')),
      ...slot('IIndexZhiShu', always('bases', 'section')),
      ...slot('IZelvoPurchaseSellAD', mall, bases),
      ...slot('IZelvoPurchaseBuyAD', bases),
      ...slot('IfeibxgAD', mall),
      ...slot('TInboxAD', { ...always('membership'), content: '泽沃会员立减99元：短信报价、独家研报' }),
      INewsAD: { INewsAD: [conference, bases], INewsAD21: [prices] },
      TNewsAD: {
        TNewsAD21_0: [
          { ...mall, content: '积分商城上新：签到积分可兑换好礼' },
          { ...bases, content: '废钢基地直供：找货源，联系商家' },
        ],
      },
      INewsDAD: { INewsDAD21: [{ ...promote('mall', 'notices'), probability: 60 }, { ...promote('prices', 'notices'), probability: 40 }] },
      ...slot('IIndexMyADDuvavav', always('bases', 'section')),
      IduvavavAD: { IduvavavAD: [prices, bases], IduvavavAD5: [prices] },
      ...slot('ISetAD', mall),
      ...slot('ISubscribe', always('membership', 'notices')),
      IQuoteAD: {
        ...quoteAds(21, mallStrip, prices, bases),
        ...quoteAds(98, mall),
        ...quoteAds(11, conference),
        ...quoteAds(52, bases, mall),
      },
      IProjectAD: { IProjectAD11_461: [prices, bases] },
      IZelvoIQuoteAD: { ...marketAds(0, mall), ...marketAds(21, mall, prices), ...marketAds(98, conference), ...marketAds(52, bases) },
    },
  }),
};
