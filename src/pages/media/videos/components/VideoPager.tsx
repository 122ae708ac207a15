import { Component, type ContextType, createRef, type ReactNode } from 'react';
import { ActivityIndicator, type FlatListProps, type LayoutChangeEvent, StyleSheet, View, type ViewToken } from 'react-native';

import { type ListHandle } from '@/components/list/ListView';
import { QueryList, type QueryListProps } from '@/components/list/QueryList';
import { UserWatchContext } from '@/components/screen/UserWatchContext';
import { LoadFailedView } from '@/components/status/LoadFailedView';
import { Text } from '@/components/text/Text';
import { PageInFront } from '@/components/tabs/PageInFront';
import { pageSnapping } from '@/native/scrolling/pageSnapping';
import { contentAddress } from '@/services/images/images';
import { __VIDEO_BLUR_STATE__, events } from '@/base/events';
import type { ScreenNavigation } from '@/base/navigationTypes';

import { SoundButton } from './SoundButton';
import { VideoPage } from './VideoPage';

type Size = { width: number; height: number };

type Props<Row> = Pick<QueryListProps<Row>, 'action' | 'query' | 'pick' | 'pageLimit'> & {
  navigation: ScreenNavigation;
  /** Where a row's video is: a whole address, or a path below the content host. */
  videoOf(row: Row): string | null | undefined;
  renderOverlay(row: Row, size: Size): ReactNode;
  /** Answers whether it has dealt with a tap on the video, which pauses otherwise. */
  onPress?(): boolean;
  /** Another video has come into sight. */
  onTurn?(): void;
  /** How much of the top other things cover. */
  top?: number;
};

type State = {
  /** That of each video; unknown until the place has been measured. */
  size: Size | null;
  current: number;
  isPaused: boolean;
  /** The browser plays nothing with sound until the user asks for it. */
  isMuted: boolean;
};

/** A video counts as shown when that much of it is in sight, in percent. */
const SHOWN = { itemVisiblePercentThreshold: 80, minimumViewTime: 0 };
/** Between two videos one of them has more in sight; only the page that tells of a failure leaves less. */
const IN_SIGHT = { itemVisiblePercentThreshold: 20, minimumViewTime: 0 };
/** In videos: the next page of the list is asked for when no more than that are left. */
const AHEAD = 1;

/**
 * Videos that fill the place they are given, one after another. Only the one in sight plays; it and its
 * neighbours have players, and no other has.
 */
export class VideoPager<Row extends object> extends Component<Props<Row>, State> {
  static contextType = PageInFront;

  state: State = { size: null, current: 0, isPaused: false, isMuted: false };

  private readonly list = createRef<ListHandle<Row>>();
  /** A finger has moved the video out of sight, so that it plays again if it comes back. */
  private isBetween = false;
  private readonly releases: (() => void)[] = [];

  componentDidMount(): void {
    if (this.isCovered()) this.pause();
    this.releases.push(
      events.on(__VIDEO_BLUR_STATE__, this.pause),
      this.props.navigation.addListener('willBlur', this.pause),
    );
  }

  componentDidUpdate(_props: Props<Row>, { size, current }: State): void {
    const next = this.state;
    // A turned phone has other pages, and the same video is to be in sight.
    if (size && next.size && size.height !== next.size.height) {
      this.list.current?.scrollToOffset(next.current * next.size.height, false);
    }
    if (current !== next.current) this.props.onTurn?.();
  }

  componentWillUnmount(): void {
    for (const release of this.releases) release();
  }

  get rows(): Row[] {
    return this.list.current?.getRows() ?? [];
  }

  /** Draws rows again that were changed in place. */
  redraw(): void {
    this.list.current?.updateDataSource(this.rows);
  }

  private readonly togglePause = (): void => this.setState(({ isPaused }) => ({ isPaused: !isPaused }));

  private readonly pause = (): void => this.setState({ isPaused: true });

  private isCovered(): boolean {
    const isInFront = this.context as ContextType<typeof PageInFront>;
    return !isInFront || !this.props.navigation.isFocused();
  }

  private readonly measure = ({ nativeEvent }: LayoutChangeEvent): void => {
    const { width, height } = nativeEvent.layout;
    const { size } = this.state;
    // A hidden screen has no size. A keyboard takes from the height alone, and may have been up at first.
    if (!width || !height) return;
    if (width !== size?.width || height > size.height) this.setState({ size: { width, height } });
  };

  private readonly turn = ({ viewableItems }: { viewableItems: ViewToken[] }): void => {
    const index = viewableItems[0]?.index;
    if (viewableItems.length !== 1 || index == null) {
      this.isBetween = true;
      return;
    }
    const hasMoved = index !== this.state.current || this.isBetween;
    this.isBetween = false;
    if (hasMoved) this.setState(({ isPaused }) => ({ current: index, isPaused: isPaused && this.isCovered() }));
  };

  private readonly views: FlatListProps<Row>['viewabilityConfigCallbackPairs'] = [
    { viewabilityConfig: IN_SIGHT, onViewableItemsChanged: ({ viewableItems }) => viewableItems.length || this.pause() },
    { viewabilityConfig: SHOWN, onViewableItemsChanged: this.turn },
  ];

  private readonly onPlayRefused = (): void =>
    this.setState(({ isMuted }) => (isMuted ? { isMuted, isPaused: true } : { isMuted: true, isPaused: false }));

  private readonly press = (): void => {
    if (!this.props.onPress?.()) this.togglePause();
  };

  private renderVideo(row: Row, index: number, size: Size): ReactNode {
    const { current, isPaused, isMuted } = this.state;
    return (
      <View testID={`video-${index}`} style={[size, pageSnapping.row]}>
        <VideoPage
          address={contentAddress(this.props.videoOf(row))}
          isReady={Math.abs(index - current) <= 1}
          isPlaying={index === current && !isPaused}
          isPaused={isPaused}
          isMuted={isMuted}
          hasBar={Boolean(this.props.top)}
          onPlayRefused={this.onPlayRefused}
          onPress={this.press}
        >
          {this.props.renderOverlay(row, size)}
        </VideoPage>
      </View>
    );
  }

  render(): ReactNode {
    const { action, query, pick, pageLimit, top = 0 } = this.props;
    const { size, isMuted } = this.state;
    return (
      <View style={styles.place} onLayout={this.measure}>
        {size ? (
          // A login changes none of the videos, and to load them anew would lose the one in sight.
          <UserWatchContext value={null}>
            <QueryList<Row>
              ref={this.list}
              {...{ action, query, pick, pageLimit }}
              renderItem={(row, index) => this.renderVideo(row, index, size)}
              getItemLayout={(_rows, index) => ({ length: size.height, offset: size.height * index, index })}
              pagingEnabled
              refreshable={false}
              hideLoadMoreView
              emptyViewHeight={size.height}
              fetchingView={() => <ActivityIndicator size="large" color="grey" style={[size, styles.loading]} />}
              emptyView={() => (
                <View style={[size, styles.empty]}>
                  <Text style={styles.emptyText}>暂无数据</Text>
                </View>
              )}
              loadErrorView={(retry) => (
                <View style={[size, pageSnapping.row]}>
                  <LoadFailedView onRetry={retry} />
                </View>
              )}
              initialNumToRender={1}
              windowSize={3}
              onEndReachedThreshold={AHEAD}
              viewabilityConfigCallbackPairs={this.views}
            />
          </UserWatchContext>
        ) : (
          <ActivityIndicator size="large" color="grey" style={styles.waiting} />
        )}
        {isMuted && <SoundButton top={top} onPress={() => this.setState({ isMuted: false })} />}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  place: { flex: 1, backgroundColor: 'black' },
  waiting: { flex: 1 },
  // Without a height of its own: a list that stays as long as it was doesn't ask for its next page.
  loading: { position: 'absolute' },
  empty: { alignItems: 'center', justifyContent: 'center' },
  emptyText: { fontSize: 14, color: 'lightgrey' },
});
