/*
 * Serves the self-media feed: its channels, the article cards with ads between them, and the lists
 * of fans and follows. Articles are filtered, put in order and paged first, and then turned into
 * cards for the reader who asks. Praise and follow counts join stored numbers with the shared
 * marks, so a deed recorded elsewhere shows at the next request.
 */
import type { FeedAd, FeedRow, ZelvoChannelItem, ZelvoFeedItem } from '../../src/pages/media/feed/feedItem';
import { htmlText } from '../../src/services/html/htmlText';
import { type Account, accountOf } from '../users/accounts';
import type { Actions } from '../action';
import { countComments, threadId } from '../media/comments';
import { articleChannels, authorOfCorp, type SelfMediaArticle, selfMediaArticles } from '../data/selfMedia';
import { fansOf, followedBy } from '../media/followers';
import { followedAuthors, praisedArticles } from '../users/marks';
import { pageOf } from '../requests/paging';
import { picture } from '../pictures';

const ALL = 600;
const LONGEST_SUMMARY = 130;

/**
 * The ids become numbers to match ALL. The last entry is a link with a url and no channelID, so it
 * cannot be used to filter articles.
 */
const channels: ZelvoChannelItem[] = [
  { channelID: ALL, channelName: '推荐' },
  ...articleChannels.map(({ channelID, channelName }) => ({ channelID: Number(channelID), channelName })),
  { channelName: '废钢地图', isAd: true, url: '@origin/map/zvduvavav_map.jsp', showTitlebar: true },
];

/** The first words of an article, as editors of HTML leave them. */
function description({ body }: SelfMediaArticle): string {
  // Joins the lines: after one of the listed marks the break just vanishes, elsewhere it becomes a
  // space. '甲。\n乙' gives '甲。乙', and '甲\n乙' gives '甲 乙'.
  const text = htmlText(body).trim().replace(/([。！？；：]?)\s*\n\s*/g, (_, end) => end || ' ');
  // Cut before the quotes become entities, so the limit counts real characters and no entity is
  // split. A text of 130 stays whole; one of 131 loses its last character and gets the ellipsis.
  const shown = text.length > LONGEST_SUMMARY ? `${text.slice(0, LONGEST_SUMMARY)}&hellip;` : text;
  return shown.replaceAll('“', '&ldquo;').replaceAll('”', '&rdquo;');
}

/**
 * Without a reader the card is still complete, as a visitor's id is simply undefined in the two
 * lookups. Counts are sums: 40 old praises and 2 marks give 42. The pictures go out as one string,
 * parted by commas.
 */
function card(article: SelfMediaArticle, reader?: Account): ZelvoFeedItem {
  const { author } = article;
  const generalID = threadId(article);
  const { corpID, zelvoSignID, nickname, avatar, introduction, zelvoSignLevel } = author;
  return {
    articleID: article.id,
    generalID,
    title: article.title,
    description: description(article),
    defaultPicUrl: article.pictures.join(),
    updateTime: article.time,
    hits: article.hits,
    praises: article.oldPraises + praisedArticles.count(generalID),
    comments: countComments(generalID),
    isPraise: praisedArticles.has(generalID, reader?.id),
    eliteLevel: article.isPinned ? 1 : 0,
    ...{ corpID, zelvoSignID, nickname, avatar, introduction, zelvoSignLevel },
    countFans: author.oldFans + followedAuthors.count(zelvoSignID),
    isFollow: followedAuthors.has(zelvoSignID, reader?.id),
  };
}

const ads: FeedAd[] = [
  {
    isAD: true,
    avatar: picture('logo', 71),
    nickname: '泽沃积分商城',
    introduction: '签到攒积分，好礼兑不停',
    description: '本月上新：保温杯、充电宝、废钢年鉴，正式会员可兑',
    defaultPicUrl: picture('board', 9),
    url: '@origin/data2/mall/index.do',
  },
  {
    isAD: true,
    avatar: picture('logo', 72),
    nickname: '货运助手',
    introduction: '找车、配货、运费测算',
    description: '微信小程序：三步找到回程车，运费省两成',
    defaultPicUrl: picture('truck', 5),
    url: 'http://mini_program:gh_freight/',
  },
];
/**
 * How many articles stand above the ad; a page with no more than these gets no ad.
 */
const AD_PLACE = 4;

/** With an ad in place of one article on every page, so that full pages stay full. */
function withAds(cards: ZelvoFeedItem[], page: unknown): FeedRow[] {
  // The ads take turns by page: with two of them, page 1 shows the second and page 2 the first. A
  // missing or unreadable page counts as 1.
  const ad = ads[(Number(page) || 1) % ads.length];
  return cards.length > AD_PLACE ? [...cards.slice(0, AD_PLACE), ad, ...cards.slice(AD_PLACE)] : cards;
}

export const selfMediaFeedActions: Actions = {
  'business/queryChannel3.do': () => channels,

  'business/queryZelvoListArticle.do': (body, session): FeedRow[] => {
    const isWanted = ({ channelID }: SelfMediaArticle) =>
      String(body.channelID) === String(ALL) || String(channelID) === String(body.channelID);
    // The filter makes a new array, so sorting leaves the shared list alone. The sort is stable:
    // pinned articles come first, and within both groups the order of the list remains.
    const pinnedFirst = selfMediaArticles.filter(isWanted).sort((one, other) => Number(other.isPinned) - Number(one.isPinned));
    const reader = accountOf(session);
    return withAds(
      pageOf(pinnedFirst, body).map((article) => card(article, reader)),
      body.page,
    );
  },

  'business/queryMyFans.do': (body) => {
    const author = authorOfCorp(body.corpID);
    // Fans come as functions that are called after paging, so records are made just for the page
    // that is shown. An unknown author has an empty list.
    return author ? pageOf(fansOf(author), body).map((fan) => fan()) : [];
  },

  'business/queryMyFollow.do': (body) => pageOf(followedBy(Number(body.corpID)), body),
};
