import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ListHandle } from '@/components/list/ListView';
import { QueryList } from '@/components/list/QueryList';
import type { UserWatch } from '@/services/account/UserWatch';
import type { ScreenRequests } from '@/services/http/ScreenRequests';
import { navigate } from '@/services/links/navigation';
import { type ArticlePraised, type AuthorFollowed, followAuthor, praiseArticle } from '@/services/selfMedia/reactions';
import { toWxMiniProgram } from '@/services/sharing/handOffs';
import { ARTICLE_COMMENTED, ARTICLE_PRAISED, AUTHOR_FOLLOWED, events } from '@/base/events';
import type { ScreenNavigation } from '@/base/navigationTypes';

import { FeedAdCard } from './components/FeedAdCard';
import { MessageChip } from './components/MessageChip';
import { ZelvoFeedRowView } from './components/ZelvoFeedRowView';
import { type FeedRow, praised, type ZelvoFeedItem } from './feedItem';

const MINI_PROGRAM = 'http://mini_program:';

/** Opens what a tab or an ad leads to. */
export function turnToAD(navigation: ScreenNavigation, link?: string | null, showTitleBar = false): void {
  if (!link) return;
  if (link.startsWith(MINI_PROGRAM)) {
    toWxMiniProgram(link.slice(MINI_PROGRAM.length).replaceAll('/', ''));
  } else {
    const showWebViewTitleBar = showTitleBar || link.includes('showTitleBar=true');
    navigate(navigation, 'QuanPage', { url: link, showWebViewTitleBar });
  }
}

type Props = {
  navigation: ScreenNavigation;
  requests: ScreenRequests;
  userWatch: UserWatch;
  channelID?: number | null;
  /** How many new messages the reader has. */
  tipCount: number;
  onMessages(): void;
};

/** The articles of a channel, with ads among them. */
export function ArticleFeed({ channelID, tipCount, onMessages, ...screen }: Props) {
  const { navigation } = screen;
  const list = useRef<ListHandle<FeedRow>>(null);

  const find = (articleID: ZelvoFeedItem['articleID']) =>
    list.current?.getRows().find((row): row is ZelvoFeedItem => !row.isAD && row.articleID === articleID);

  const follow = ({ articleID, zelvoSignID }: ZelvoFeedItem) => {
    const isOn = () => {
      const item = find(articleID);
      return item && Boolean(item.isFollow);
    };
    const done = (isFollow: boolean) =>
      changeArticles(list.current, (item) => (item.articleID === articleID ? { ...item, isFollow } : item));
    followAuthor(screen, zelvoSignID, { isOn, done });
  };

  const praise = ({ articleID, generalID }: ZelvoFeedItem) => {
    const isOn = () => {
      const item = find(articleID);
      return item && Boolean(item.isPraise);
    };
    // The card learns of it as those of other screens do.
    praiseArticle(screen, generalID, { isOn, done: () => {} });
  };

  useEffect(() => {
    const change = (update: (item: ZelvoFeedItem) => ZelvoFeedItem) => changeArticles(list.current, update);
    const removers = [
      events.on(AUTHOR_FOLLOWED, ({ zelvoSignID, isFollow }: AuthorFollowed) => {
        // A tap on a card changes that card alone; the author's others follow when the list loads again.
        if (navigation.isFocused()) return;
        change((item) => (String(item.zelvoSignID) === String(zelvoSignID) ? { ...item, isFollow } : item));
      }),
      events.on(ARTICLE_PRAISED, ({ generalID, isPraise }: ArticlePraised) =>
        change((item) => (String(item.generalID) === String(generalID) ? praised(item, isPraise) : item)),
      ),
      events.on(ARTICLE_COMMENTED, (generalID: unknown) =>
        change((item) =>
          String(item.generalID) === String(generalID) ? { ...item, comments: (item.comments ?? 0) + 1 } : item,
        ),
      ),
    ];
    return () => removers.forEach((remove) => remove());
  }, [navigation]);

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
      action="business/queryZelvoListArticle.do"
      query={{ channelID }}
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
  const changed = rows.map((row) => (row.isAD ? row : update(row)));
  if (changed.some((row, index) => row !== rows[index])) list?.updateDataSource(changed);
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: 'white' },
  band: { height: 8, backgroundColor: '#F2F4F7' },
});
