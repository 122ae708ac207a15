/*
 * Shows one channel's articles with ads among them, and keeps the rows in step with what readers
 * do here or on other screens. A tap on follow or praise hands FollowPraiseUtils an id together
 * with an object from stateOf, through which the present state can be read from the list or asked
 * of the server. The tap itself changes no row: the handlers set up in the effect do that when an
 * event comes in, and they all go through changeArticles.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ListHandle } from '@/components/list/ListView';
import { QueryList } from '@/components/list/QueryList';
import { type AuthorProfile, withAuthor } from '@/services/account/authorProfile';
import { type ArticlePraised, type AuthorFollowed, followed, FollowPraiseUtils } from '@/services/account/FollowPraiseUtils';
import type { UserWatch } from '@/services/account/UserWatch';
import { tellConnectionLost } from '@/services/http/connectionLost';
import type { ScreenRequests } from '@/services/http/ScreenRequests';
import { MINI_PROGRAM } from '@/services/links/miniProgramLink';
import { navigate } from '@/services/links/navigation';
import { toWxMiniProgram } from '@/services/sharing/handOffs';
import { countAfter } from '@/services/values/counts';
import {
  ARTICLE_COMMENTED,
  ARTICLE_PRAISED,
  AUTHOR_CHANGED,
  AUTHOR_FOLLOWED,
  events,
  OWN_ARTICLES_CHANGED,
} from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenNavigation } from '@/base/navigationTypes';

import { FeedAdCard } from './components/FeedAdCard';
import { MessageChip } from './components/MessageChip';
import { ZelvoFeedRowView } from './components/ZelvoFeedRowView';
import { type FeedRow, praised, type ZelvoFeedItem } from './feedItem';

const ARTICLES = 'business/queryZelvoListArticle.do';
const ARTICLE = 'business/getZelvoNews.do';
/**
 * Made once out here, so each render hands QueryList the same array.
 */
const RELOADING = [OWN_ARTICLES_CHANGED];

/**
 * The two fields read from a reply, be it a row of the list or the article alone, so that one
 * function can answer from both.
 */
type Reactions = Pick<ZelvoFeedItem, 'isFollow' | 'isPraise'>;

/** Opens what a tab or an ad leads to. */
export function turnToAD(navigation: ScreenNavigation, link?: string | null, showTitleBar = false): void {
  // A missing or empty link makes the tap do nothing.
  if (!link) return;
  if (link.startsWith(MINI_PROGRAM)) {
    // Slashes are dropped throughout the rest of the link, not just at its ends: "/abc/" after the
    // prefix becomes "abc".
    toWxMiniProgram(link.slice(MINI_PROGRAM.length).replaceAll('/', ''));
  } else {
    // Either the caller or the link can ask for the bar. This is a plain text search, so the words
    // count wherever they stand in the link.
    const showWebViewTitleBar = showTitleBar || link.includes('showTitleBar=true');
    navigate(navigation, 'QuanPage', { url: link, showWebViewTitleBar });
  }
}

type Props = {
  navigation: ScreenNavigation;
  requests: ScreenRequests;
  userWatch: UserWatch;
  channelID?: number | null;
  /** Counts the taps on channels. */
  choices: number;
  /** How many new messages the reader has. */
  tipCount: number;
  onMessages(): void;
};

/** The articles of a channel, with ads among them. */
export function ArticleFeed({ channelID, choices, tipCount, onMessages, ...screen }: Props) {
  const { navigation } = screen;
  // Lets taps and events read the rows as they are at that moment. It is null until the list is
  // mounted, hence the fallbacks wherever it is used.
  const list = useRef<ListHandle<FeedRow>>(null);

  const isArticle = (articleID: ZelvoFeedItem['articleID']) => (row: FeedRow): row is ZelvoFeedItem =>
    !row.isAD && row.articleID === articleID;

  /**
   * What the reader has made of an article, as its card tells it, or else the page that the card stood on. If it
   * stands elsewhere by now, the article itself is asked, which counts as reading it.
   */
  const stateOf = ({ articleID }: ZelvoFeedItem, field: 'isFollow' | 'isPraise') => {
    const rows = list.current?.getRows() ?? [];
    const pageSize = globals.__SYS_PAGE_SIZE__;
    // Worked out at the time of the tap, with ads counted as rows: at 20 rows to a page, index 0
    // gives page 1 and index 45 gives floor(2.25) + 1 = 3.
    const page = Math.floor(rows.findIndex(isArticle(articleID)) / pageSize) + 1;
    return {
      // Looks the row up again at each call, so it sees changes made since the tap. It gives
      // undefined when the row is gone, which is not the same as false.
      isOn: () => {
        const item = list.current?.getRows().find(isArticle(articleID));
        return item && Boolean(item[field]);
      },
      // The fetched page goes only to the answer and is not written into the list.
      ask: (answer: (isOn: boolean) => void) => {
        const options = { keepsContent: true, failed: tellConnectionLost };
        const tell = (item: Reactions) => answer(Boolean(item[field]));
        const askArticle = () =>
          screen.requests.load<Reactions>(ARTICLE, { id: articleID }, tell, { ...options, accepts: Boolean });
        screen.requests.loadList<FeedRow>(
          ARTICLES,
          { channelID, page, pageSize },
          (found) => {
            const item = found.find(isArticle(articleID));
            if (item) tell(item);
            else askArticle();
          },
          options,
        );
      },
    };
  };

  // The cards learn of both as those of other screens do.
  const host = { ...screen, props: screen };
  // The follow is saved under the author's id and the praise under generalID, while stateOf finds
  // the row by articleID.
  const follow = (item: ZelvoFeedItem) =>
    FollowPraiseUtils.saveOrDeleteZelvoSignFollow(host, item.zelvoSignID, stateOf(item, 'isFollow'));
  const praise = (item: ZelvoFeedItem) => FollowPraiseUtils.toPraise(host, item.generalID, stateOf(item, 'isPraise'));

  // Subscribes once per mount. That holds through later renders because the handlers reach the
  // rows by way of the ref and keep nothing else from the first render.
  useEffect(() => {
    const change = (update: (item: ZelvoFeedItem) => ZelvoFeedItem) => changeArticles(list.current, update);
    // Ids are compared as text, so 7 and "7" match. One follow event changes every row by that
    // author.
    const removers = [
      events.on(AUTHOR_FOLLOWED, ({ zelvoSignID, isFollow }: AuthorFollowed) =>
        change((item) => (String(item.zelvoSignID) === String(zelvoSignID) ? followed(item, isFollow) : item)),
      ),
      events.on(AUTHOR_CHANGED, (profile: AuthorProfile) => change((item) => withAuthor(item, profile))),
      events.on(ARTICLE_PRAISED, ({ generalID, isPraise }: ArticlePraised) =>
        change((item) => (String(item.generalID) === String(generalID) ? praised(item, isPraise) : item)),
      ),
      events.on(ARTICLE_COMMENTED, (generalID: unknown) =>
        change((item) =>
          String(item.generalID) === String(generalID) ? { ...item, comments: countAfter(item.comments, 1) } : item,
        ),
      ),
    ];
    return () => removers.forEach((remove) => remove());
  }, []);

  const renderRow = (item: FeedRow) =>
    item.isAD ? (
      <FeedAdCard item={item} onPress={() => turnToAD(navigation, item.url)} />
    ) : (
      <ZelvoFeedRowView
        item={item}
        navigation={navigation}
        followCallback={() => follow(item)}
        praisesCallback={() => praise(item)}
        commentCallback={() => navigate(navigation, 'CommentListPage', { generalID: item.generalID })}
      />
    );

  return (
    <QueryList<FeedRow>
      ref={list}
      action={ARTICLES}
      query={{ channelID }}
      choices={choices}
      reloadsOn={RELOADING}
      style={styles.list}
      renderItem={renderRow}
      separatorView={() => <View style={styles.band} />}
      renderHeader={() => tipCount > 0 && <MessageChip count={tipCount} onPress={onMessages} />}
    />
  );
}

/** Draws anew only what has changed. */
function changeArticles(list: ListHandle<FeedRow> | null, update: (item: ZelvoFeedItem) => ZelvoFeedItem): void {
  const rows = list?.getRows() ?? [];
  // An update must return the very same object for a row it leaves alone, since the check below
  // goes by identity. If no row differs, the list isn't touched.
  const changed = rows.map((row) => (row.isAD ? row : update(row)));
  if (changed.some((row, index) => row !== rows[index])) list?.updateDataSource(changed);
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: 'white' },
  band: { height: 8, backgroundColor: '#F2F4F7' },
});
