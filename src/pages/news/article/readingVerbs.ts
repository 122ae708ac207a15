/*
 * Turns taps on the links of an article into navigation to other pages. The article is fetched
 * through shown at the moment of the tap, so the places in a link are looked up in what is on
 * screen then. A place that leads to no row does nothing.
 */
import { HttpUtils } from '@/services/http/HttpUtils';
import type { VerbHandlers } from '@/services/links/linkVerbs';
import { openPolicy } from '@/services/links/openPolicy';

import type { ShownArticle } from './articleDetail';

/** What the links under an article open; they name its further reading by places in its lists. */
export const readingVerbs = (shown: () => ShownArticle | null): VerbHandlers => ({
  zv_policydata2(index) {
    const item = shown()?.listArticle?.[Number(index)];
    if (!item) return;
    const data = { title: item.title, id: item.articleID };
    HttpUtils.navigate('NewsContentPage', { isFromBusiness: 'zelvo', data });
  },

  zv_policydata(index) {
    const policy = shown()?.policies?.[Number(index)];
    if (policy) openPolicy(policy);
  },

  zv_rnewsdata(place) {
    const { rNewsData, channelID: cid } = shown() ?? {};
    if (!rNewsData) return;
    const { title, id, list } = rNewsData;
    // For "more" Number gives NaN and no item is found, which is why the word itself is tested
    // first.
    const item = list?.[Number(place)];
    if (place === 'more') HttpUtils.navigate('NewsRecommendListPage', { title, id, cid });
    else if (item) HttpUtils.navigate('NewsContentPage', { data: { title: item.title, id: item.id } });
  },

  // A missing or non-numeric index opens the page at 0.
  tozelvonumber: (index) =>
    HttpUtils.navigate('ZelvoNumberListPage', { index: Number(index) || 0, type: 'news' }),

  zelvo_number: (corpID) => HttpUtils.navigate('MyZelvoIndexPage', { corpID }),
});
