/*
 * Puts an article's card together from its author, text, pictures and buttons. Opening the
 * article, its author or the share menu is done here, while follow, praise and comment go back to
 * the feed through callbacks. The card keeps no state: what it shows comes from the item, so it
 * changes when the feed hands it a new one.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { askToUndo } from '@/services/alerts/askToUndo';
import { photosOf } from '@/services/images/images';
import { navigate } from '@/services/links/navigation';
import { toShare } from '@/services/sharing/share';
import { globals } from '@/base/globals';
import type { ScreenNavigation } from '@/base/navigationTypes';

import { summaryText, type ZelvoFeedItem } from '../feedItem';
import { FeedActions } from './FeedActions';
import { FeedAuthor } from './FeedAuthor';
import { FeedImages } from './FeedImages';

type Props = {
  item: ZelvoFeedItem;
  navigation: ScreenNavigation;
  /** Each turns over what the card shows; the user was asked before anything is taken back. */
  followCallback?(): void;
  /**
   * The callbacks are optional; without one, the button is still drawn but has no effect.
   */
  praisesCallback?(): void;
  commentCallback?(): void;
};

/** An article of the feed: its author, its first words and pictures, and what readers can do with it. */
export function ZelvoFeedRowView({ item, navigation, followCallback, praisesCallback, commentCallback }: Props) {
  const { articleID: id, title, isPraise } = item;
  // Worked out once, for both the card and sharing, so what is shared is the text that the reader
  // sees. When it is empty, the card leaves out the text element together with its margin.
  const description = summaryText(item.description);

  const open = () =>
    navigate(navigation, 'NewsContentPage', {
      navBarBgColor: globals.__ZELVO_NUMBER_NAV_NAR_BG_COLOR__,
      data: { title, id },
      isFromBusiness: 'zelvo',
    });
  const openAuthor = () => navigate(navigation, 'MyZelvoIndexPage', { corpID: item.corpID });
  // To follow takes one tap. To unfollow, the callback goes to the alert as the action of its
  // confirm button and isn't called here.
  const follow = () => {
    if (item.isFollow) AlertUtils.alertWithMsg('是否需要取消关注?', '确定', followCallback, '取消');
    else followCallback?.();
  };
  // The question is passed only for a praised article; otherwise the first argument is falsy, as
  // there is nothing to take back.
  const praise = () => askToUndo(isPraise && '是否取消点赞?', () => praisesCallback?.());

  return (
    <View style={styles.card} testID="feed-card">
      <FeedAuthor item={item} onOpen={openAuthor} onFollow={follow} />
      <ZVTouchableOpacity activeOpacity={0.7} testID="feed-article" onPress={open}>
        <Text style={styles.title}>{title}</Text>
        {description !== '' && (
          <Text numberOfLines={4} style={styles.description}>
            {description}
          </Text>
        )}
        <FeedImages addresses={photosOf(item.defaultPicUrl)} />
        <View style={styles.footer}>
          <Text style={styles.pinned}>{item.eliteLevel ? '置顶' : ''}</Text>
          <Text style={styles.hits}>{item.hits ?? 0}阅读</Text>
        </View>
      </ZVTouchableOpacity>
      <FeedActions
        actions={[
          { icon: 'praise', name: isPraise ? '取消点赞' : '点赞', text: item.praises ?? 0, isOn: isPraise === true, onPress: praise },
          { icon: 'comment', name: '评论', text: item.comments ?? 0, onPress: () => commentCallback?.() },
          { icon: 'share', name: '分享', text: '分享', onPress: () => toShare(id, description, title) },
        ]}
      />
    </View>
  );
}

/**
 * The footer spreads its two texts to both edges. That is why the pinned text is drawn even when
 * empty: alone in the row, the number of reads would move to the left.
 */
const styles = StyleSheet.create({
  card: { paddingTop: 10, paddingHorizontal: 10, backgroundColor: 'white' },
  title: { marginTop: 10, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: '#242935' },
  description: { marginTop: 6, fontSize: 14, lineHeight: 20, color: '#505357' },
  footer: { flexDirection: 'row', justifyContent: 'space-between', marginVertical: 8 },
  pinned: { fontSize: 12, color: 'red' },
  hits: { fontSize: 12, color: '#9DA1A2' },
});
