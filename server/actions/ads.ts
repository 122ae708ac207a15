import type { Actions } from '../action';
import { picture } from '../pictures';

const ad = (number: number, linkUrl: string, probability = 100) => ({
  imgUrl: picture('ad', number),
  linkUrl,
  showTitlebar: true,
  probability,
});

/** A slot holds lists of ads, each under the slot's name or that name with a suffix. */
const slot = (name: string, ...ads: ReturnType<typeof ad>[]) => ({ [name]: { [name]: ads } });

/** A low picture that leads to a page on the web, as between the rows of a list. */
const strip = (number: number) => ({ ...ad(0, '@origin/data2/mall/index.do'), imgUrl: picture('strip', number) });

const textAd = (content: string) => ({ ...ad(0, '@origin/data2/mall/index.do'), content });

/** The app knows the points mall by the end of its picture's address. */
const mallStrip = { ...strip(1), linkUrl: '', imgUrl: `${picture('strip', 1)}?jifenshangcheng.png` };

const quoteAds = (channelId: number, ...ads: ReturnType<typeof ad>[]) => ({ [`IQuoteAD${channelId}`]: ads });

const marketAds = (channelId: number, ...ads: ReturnType<typeof ad>[]) => ({ [`IZelvoIQuoteAD${channelId}`]: ads });

/** Above the tabs of the sections. */
const SECTION_AD = 1287;

const HOUR_MS = 3_600_000;

export const adActions: Actions = {
  'corp/startupAD.do': () => [ad(1, '@origin/data2/mall/index.do', 30), ad(2, '', 20)],

  /** One ad for a place that has an id of its own. */
  'corp/getADMobile.do': ({ id }) => (id === SECTION_AD ? strip(0) : ad(Number(id) || 0, 'mobilepay')),

  /** The ads of such a place, which turn. */
  'corp/getADMobileList.do': () => [0, 1].map((number) => ({ ...strip(0), imgUrl: picture('banner', number) })),

  'corp/mobileAd.do': () => ({
    interval: HOUR_MS,
    config: {
      IIndexPopAD: {
        IIndexPopAD1: [{ ...ad(3, '@origin/data2/mall/index.do'), imgUrl: picture('poster', 1) }],
      },
      ...slot('IIndexMinGan', strip(1)),
      ...slot('IIndexZhiShu', strip(2)),
      ...slot('IZelvoPurchaseSellAD', strip(1), strip(2)),
      ...slot('IZelvoPurchaseBuyAD', strip(2)),
      ...slot('IduvavavAD', strip(0), strip(2)),
      ...slot('IfeibxgAD', strip(1)),
      ...slot('TInboxAD', ad(4, 'mobilepay')),
      INewsAD: { INewsAD: [ad(5, 'treasure'), ad(6, 'yard')], INewsAD21: [strip(0)] },
      TNewsAD: { TNewsAD: [ad(7, 'quan')], TNewsAD21_0: [textAd('积分商城上新：签到积分可兑换好礼'), textAd('废钢基地地图：找货源，看报价')] },
      INewsDAD: { INewsDAD21: [ad(8, '@origin/data2/mall/index.do', 60), ad(13, '@origin/map/zvduvavav_map.jsp', 40)] },
      ...slot('IIndexMyADDuvavav', { ...strip(0), linkUrl: 'yard' }),
      IduvavavAD: { IduvavavAD5: [strip(0)] },
      ...slot('ISetAD', ad(9, '@origin/data2/mall/index.do')),
      ...slot('ISubscribe', ad(10, 'mobilepay')),
      IQuoteAD: {
        ...quoteAds(21, mallStrip, strip(0), strip(2)),
        ...quoteAds(98, strip(1)),
        ...quoteAds(11, strip(0)),
        ...quoteAds(52, strip(2), strip(1)),
      },
      IProjectAD: { IProjectAD: [ad(12, 'project')], IProjectAD11_461: [strip(0), strip(2)] },
      IZelvoIQuoteAD: { ...marketAds(0, strip(1)), ...marketAds(21, strip(1), strip(0)), ...marketAds(98, strip(0)), ...marketAds(52, strip(2)) },
    },
  }),
};
