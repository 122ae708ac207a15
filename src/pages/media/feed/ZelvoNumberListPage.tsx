import { useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { RequestCover } from '@/components/screen/RequestCover';
import { UserWatchContext } from '@/components/screen/UserWatchContext';
import { UserWatch } from '@/services/account/UserWatch';
import { HttpUtils } from '@/services/http/HttpUtils';
import { listOf } from '@/services/http/paging';
import { ScreenRequests } from '@/services/http/ScreenRequests';
import { getParams, navigate } from '@/services/links/navigation';
import { afterTransitions } from '@/base/afterTransitions';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { ArticleFeed, turnToAD } from './ArticleFeed';
import { ChannelTabs } from './components/ChannelTabs';
import { FeedTitle } from './components/FeedTitle';
import { firstTab, isContent, type ZelvoChannelItem } from './feedItem';

type Params = {
  /** "news" adds a bar with a way back. */
  type?: string;
  /** The tab to begin with. */
  index?: number;
  /** How many comments and praises the reader hasn't seen. */
  tipCount?: number;
  /** Told once they have been seen. */
  zelvoCallback?(): void;
};

/** What self-media accounts publish, by channels. Also a channel of the home tab, which it leaves its own bar. */
export default function ZelvoNumberListPage({ navigation }: ScreenProps) {
  const host = useContext(UserWatchContext);
  const [params] = useState<Params>(() => (host ? {} : getParams({ props: { navigation } })));
  const [requests] = useState(() => new ScreenRequests());
  const [userWatch] = useState(() => host ?? new UserWatch(navigation, (shown) => shown()));
  const [channels, setChannels] = useState<readonly ZelvoChannelItem[]>([]);
  const [selected, setSelected] = useState(0);
  const [choices, setChoices] = useState(0);
  const [tipCount, setTipCount] = useState(typeof params.tipCount === 'number' ? params.tipCount : 0);

  useEffect(() => {
    if (host) return undefined;
    HttpUtils.setNavigation(navigation);
    return userWatch.start();
  }, [host, navigation, userWatch]);

  useEffect(() => {
    const show = (found: ZelvoChannelItem[]) => {
      setSelected(firstTab(found, params.index));
      setChannels(found);
    };
    afterTransitions(() =>
      requests.load<unknown>('business/queryChannel3.do', null, (reply) => show(channelsOf(reply)), {
        accepts: (reply) => channelsOf(reply).length > 0,
      }),
    );
    return () => {
      // The home tab begins anew after a login, and what the reader had tapped before still goes on.
      if (!host) requests.close();
    };
  }, [host, params, requests]);

  const select = (index: number) => {
    const channel = channels[index];
    if (channel.isAd) turnToAD(navigation, channel.url, channel.showTitlebar === true);
    else if (isContent(channel)) {
      setSelected(index);
      setChoices(choices + 1);
    }
  };
  const openMessages = () =>
    navigate(navigation, 'UnreadMessagePage', {
      callback: () => {
        setTipCount(0);
        params.zelvoCallback?.();
      },
    });

  const hasBar = params.type === 'news';
  const isUnderStatusBar = !host && !hasBar;
  return (
    <UserWatchContext value={userWatch}>
      <View style={[styles.page, isUnderStatusBar && { paddingTop: globals.__SYS_STATE_BAR_HEIGHT__ }]}>
        <FeedTitle navigation={navigation} hasBar={hasBar} hasAccount={channels.length > 0} />
        <RequestCover requests={requests}>
          {channels.length > 0 && (
            <>
              <ChannelTabs names={channels.map(({ channelName }) => channelName)} selected={selected} onSelect={select} />
              <ArticleFeed
                {...{ navigation, requests, userWatch, choices, tipCount }}
                channelID={channels[selected].channelID}
                onMessages={openMessages}
              />
            </>
          )}
        </RequestCover>
      </View>
    </UserWatchContext>
  );
}

/** Those with a name, since a tab without one could not be told from the others. */
const channelsOf = (reply: unknown) =>
  listOf<ZelvoChannelItem>(reply).filter(({ channelName }) => channelName && typeof channelName === 'string');

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'white' } });
