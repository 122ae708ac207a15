import { accountOf } from '../users/accounts';
import type { Action, Actions } from '../action';
import { homeChannels } from '../users/channelOrder';
import { hotWords } from '../data/home/channels';
import { findArticle } from '../data/articles';
import { feedNow, type FeedRow, newsRows } from '../data/home/feed';
import { menu } from '../data/home/menu';
import { shortened, smsDays, writerOf } from '../data/home/smsQuotes';
import { supplyVideos } from '../data/videos/supply';
import { pageOf } from '../requests/paging';
import { maySeeMill } from '../memberships/prices';
import { isMember } from '../memberships/rights';
import type { Session } from '../http/session';
import { rollingChannel, sectionChannel } from './sectionChannels';
import { videoChannel } from './supplyVideos';
import { promote } from '../memberships/promotions';

const VIDEOS_IN_STRIP = 6;

/** News count their readers while the server runs. */
export const counted = (row: FeedRow): FeedRow => ({ ...row, hits: findArticle(row.id)?.hits ?? row.hits });

const mostRead = () => newsRows.map(counted).sort((one, other) => other.hits - one.hits);
const pinned = newsRows.filter((row) => row.channelName === '政策').slice(0, 2);

/** Price messages that came after the reader last looked, as far as the sample's days go. */
const unreadQuotes = (lastTime?: string | null) => (lastTime ? 0 : 3);

/** Messages of mills as the user may read them: like their notices, each tells one price to everybody. */
export function smsFor<Row extends { text?: string | null }>(row: Row, session: Session): Row {
  const mill = row.text && writerOf(row.text);
  return !mill || maySeeMill(mill, session) ? row : { ...row, text: shortened(row.text!) };
}

const recommended: Action = (body, session) => {
  const account = accountOf(session);
  return {
    ad: [
      promote('prices', 'banner'),
      promote('membership', 'banner'),
      { ...promote('bases', 'banner'), linkUrl: 'http://mini_program:pages/goods/index?type=scrap&ghid=gh_5a0c7e21f9d3&from=app' },
    ],
    subscription: menu,
    topList: pinned.map((row) => ({ ...counted(row), top: true })),
    mustRead: newsRows.slice(0, 5),
    adCenter: promote('conference'),
    hotList: mostRead().slice(0, 8),
    source: [],
    sourceVideo: supplyVideos().slice(0, VIDEOS_IN_STRIP),
    unreadMessage: unreadQuotes(body.lastTime),
    fansBenefitsPop: account !== undefined && !isMember(account),
    box: pageOf(feedNow(), body).map((row) => smsFor(counted(row), session)),
  };
};

/** All days with the messages of the latest, or the messages of one day. */
const smsQuotes: Action = ({ time }, session) => {
  const messagesOf = (day?: (typeof smsDays)[number]) => day?.list.map((message) => smsFor(message, session)) ?? [];
  if (time) return { box: { list: messagesOf(smsDays.find(({ date }) => date === time)) } };
  return { box: { nav: smsDays.map(({ list, ...day }) => ({ ...day, count: list.length })), list: messagesOf(smsDays[0]) } };
};

/** What the channels consist of that are no section of the trade, by their id. */
const compositions = new Map<string, Action>([
  ['0', recommended],
  ['-1', smsQuotes],
  ['3000', videoChannel],
  ['4000', rollingChannel],
]);

export const homeActions: Actions = {
  'index/indexNew.do': (_body, session) => ({
    ...homeChannels(accountOf(session)),
    isLogin: accountOf(session) !== undefined,
    popUp: false,
  }),

  'applets/getIndexHot.do': () => hotWords.map((text) => ({ text })),

  'index/indexByProduct_v2.do': (body, session) => (compositions.get(String(body.pid)) ?? sectionChannel)(body, session),

  'corp/getCorpSMSState.do': (_body, session) => ({ role: isMember(accountOf(session)) }),
};
