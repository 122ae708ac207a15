/*
 * Gathers the older home page into one reply from the menu, the articles, the promotions and the
 * session's account. Visitors get it too, with isLogin false.
 */
import type { LegacyHome } from '../../src/pages/home/legacy/legacyHome';
import { accountOf } from '../users/accounts';
import type { Actions } from '../action';
import { articles } from '../data/articles';
import { menu } from '../data/home/menu';
import { tileOf } from '../pictures';
import { countNews } from './selfMediaNotices';
import { promote } from '../memberships/promotions';

const MESSAGES = 24;

/** What the older home page shows; its messages are the latest news. */
export const legacyHomeActions: Actions = {
  'business/index.do': ({ time }, session): LegacyHome => {
    // The cut to 24 comes before the filter, so a time only narrows those 24 and never brings in
    // older articles. The time must have the same form as updateTime to compare rightly.
    const news = articles.slice(0, MESSAGES).filter(({ updateTime }) => !time || updateTime > time);
    // box2 ignores the time, so it gives the hits even of articles that box leaves out.
    return {
      popAd: [],
      subscription: [
        ...menu.slice(0, 9).map(({ pName, pURL, pLogo }) => ({ name: pName, url: pURL, oldPLogo: pLogo, tipCount: 0 })),
        { name: '泽沃号', url: 'zelvo', oldPLogo: tileOf('泽沃号', 10), tipCount: countNews(accountOf(session)) },
      ],
      box: news.map(({ id, title, updateTime, hits, picture: address }) => ({
        id,
        type: 'news',
        text: title,
        time: updateTime,
        link: String(id),
        hits,
        defaultPicUrl: address ?? '',
      })),
      box2: articles.slice(0, MESSAGES).map(({ id, hits }) => ({ id, hits })),
      ad: [promote('prices', 'banner'), promote('membership', 'banner')],
      isLogin: accountOf(session) !== undefined,
      myAd: [],
      nian: [],
    };
  },
  'corp/isShowAD.do': () => true,
};
