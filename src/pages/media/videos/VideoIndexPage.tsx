import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { RequestCover } from '@/components/screen/RequestCover';
import { offerMembership } from '@/services/account/membershipPrompt';
import { needUserLogin } from '@/services/account/needUserLogin';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { hasFailed } from '@/services/http/actionFailed';
import { ScreenRequests } from '@/services/http/ScreenRequests';
import { AuctionUtils } from '@/services/links/AuctionUtils';
import { getParams, navigate } from '@/services/links/navigation';
import { events, OWN_VIDEOS_CHANGED } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenNavigation, ScreenProps } from '@/base/navigationTypes';
import { isTab } from '@/base/tabs';
import { settings } from '@/settings';

import { FeedBar } from './components/FeedBar';
import { VideoOverlayView } from './components/VideoOverlayView';
import { VideoPager } from './components/VideoPager';
import type { SupplyVideoItem, SupplyVideoReply } from './supplyVideo';

/** The home tab's channel of these videos. */
const CHANNEL = 3000;

const videosIn = (reply: SupplyVideoReply | null) => reply?.video;

/** Another number each time that the videos come into sight after one was published, which is then the first. */
function useEdition(navigation: ScreenNavigation): number {
  const [edition, setEdition] = useState(0);
  useEffect(() => {
    let isStale = false;
    const renew = () => {
      if (isStale) setEdition((last) => last + 1);
      isStale = false;
    };
    const releases = [events.on(OWN_VIDEOS_CHANGED, () => (isStale = true)), navigation.addListener('didFocus', renew)];
    return () => releases.forEach((release) => release());
  }, [navigation]);
  return edition;
}

/** Videos of what traders sell and look for: a screen of its own, and a channel of the home tab. */
export default function VideoIndexPage({ navigation }: ScreenProps) {
  const { id, keyword, isFromSearchPage = false } = getParams({ props: { navigation } });
  const isChannel = isTab(navigation.state.routeName);
  const [requests] = useState(() => new ScreenRequests());
  useEffect(
    () => () => {
      // The home tab begins anew after a login, and the call for which the user logged in still goes on.
      if (!isChannel) requests.close();
    },
    [isChannel, requests],
  );
  const edition = useEdition(navigation);

  const isSearch = Boolean(id || keyword);
  const query = useMemo(() => (isSearch ? { id, keyword } : { pid: CHANNEL }), [isSearch, id, keyword]);

  const publish = () => needUserLogin(navigation, () => navigate(navigation, 'PublishZelvoVideoPage'));
  const call = (video: SupplyVideoItem) =>
    needUserLogin(navigation, () =>
      requests.send<unknown>(
        'index/callTheSeller.do',
        { userId: globals.userInfo?.corpID, id: video.id },
        (isAllowed) => {
          if (isAllowed === true) AuctionUtils.callWithWarning(video.sms || settings.hotline);
          else offerMembership({ transition: 'forVertical' });
        },
        {
          hidesLostConnection: true,
          failed: (error) => hasFailed(error) && AlertUtils.alertWithMsg('请求失败，请稍后再试'),
        },
      ),
    );

  const barTop = isChannel ? 0 : globals.__SYS_STATE_BAR_HEIGHT__;
  return (
    <RequestCover requests={requests} style={styles.feed}>
      <VideoPager<SupplyVideoItem>
        key={isSearch ? undefined : edition}
        navigation={navigation}
        action={isSearch ? 'index/getVideoViewSearch.do' : 'index/indexByProduct_v2.do'}
        query={query}
        pick={videosIn}
        videoOf={({ feedTypeVideo }) => feedTypeVideo}
        top={barTop + globals.__SYS_NAV_TITLE_BAR_HEIGHT__}
        renderOverlay={(item, { height }) => (
          <VideoOverlayView item={item} height={height} onPublish={publish} onCall={() => call(item)} />
        )}
      />
      <View style={[styles.bar, { top: barTop }]}>
        <FeedBar
          onBack={isChannel ? undefined : () => navigation.goBack()}
          onSearch={isFromSearchPage ? undefined : () => navigate(navigation, 'indexSearchPage')}
        />
      </View>
    </RequestCover>
  );
}

const styles = StyleSheet.create({
  feed: { backgroundColor: 'black' },
  bar: { position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none' },
});
