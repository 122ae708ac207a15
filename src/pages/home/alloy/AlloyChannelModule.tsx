/*
 * Draws a product channel from one request: an ad swiper, an icon grid, two price blocks and a
 * button to the price calculator. Mounting calls `_onRefresh`, whose reply goes through `partsOf`
 * into the state, and `render` chooses between failure view, skeleton and page from that state. A
 * retry runs the same `_onRefresh`, so first load and retry share one path.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { AdSwiperView } from '@/components/ads/AdSwiperView';
import { RecordView } from '@/components/status/ErrorBoundary';
import { LoadFailedView } from '@/components/status/LoadFailedView';
import { TabModuleBase, type TabModuleState } from '@/components/tabs/TabModuleBase';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { HttpUtils } from '@/services/http/HttpUtils';
import { ActionUtils } from '@/services/links/ActionUtils';
import { getCurrentPosition, hasLocationPermission } from '@/services/regions/location';
import { __SYS_WIDTH_UPDATE__, events } from '@/base/events';
import { globals } from '@/base/globals';

import { CategoryIconGridView } from '../components/CategoryIconGridView';
import type { ChannelProps } from '../feed/FeedModule';
import { FeedSkeleton } from '../feed/FeedSkeleton';
import { openOwnScreen } from '../product/channelLinks';
import { type ChannelParts, type ChannelReply, partsOf } from '../product/channelParts';
import { renderElementPrice, renderZelvoPrice } from '../product/ReferencePrices';

/**
 * `hasFailed` matters only while `zelvoPrice` is empty; once prices are there, `render` shows them
 * whatever the flag says.
 */
type State = TabModuleState & { parts: ChannelParts; allWidth: number; hasFailed: boolean };

/** Alloy scrap: what its grades and their elements cost. No channel of the home tab leads here yet. */
export class AlloyChannelModule extends TabModuleBase<ChannelProps, State> {
  protected readonly moduleName = 'AlloyChannelModule';
  /**
   * Taken from the props when the instance is built; nothing in this class follows a later change
   * of the prop.
   */
  protected pid = this.props.pid;

  /**
   * `partsOf({})` stands in until the reply comes, so `render` can read `zelvoPrice.length`
   * without a null check.
   */
  state: State = { parts: partsOf({}), allWidth: globals.__ScreenWidth__, hasFailed: false };

  protected moduleDidMount(): void {
    // The handler reads the width from `globals`, not from the event, so the global has to be up
    // to date before the event goes out.
    this.own(events.on(__SYS_WIDTH_UPDATE__, () => this.setState({ allWidth: globals.__ScreenWidth__ })));
    // Nothing here waits for the position or uses it: the request below goes out whether or not
    // permission is given.
    hasLocationPermission(() => getCurrentPosition(!globals.__IS_ANDROID__));
    this._onRefresh();
  }

  protected _onRefresh(): void {
    this.isLoading = true;
    // Clearing the flag makes a retry swap the failure view for the skeleton while there are still
    // no prices.
    this.setState({ hasFailed: false });
    this.requests.load<ChannelReply>(
      'index/indexByProduct_v2.do',
      { pid: this.pid },
      (reply) => {
        this.isLoading = false;
        this.isLoaded = true;
        this.setState({ parts: partsOf(reply) });
      },
      {
        background: true,
        accepts: Boolean,
        // `parts` is left alone, so a refresh that fails after an earlier success keeps the old
        // prices on the page.
        failed: () => {
          this.isLoading = false;
          this.setState({ hasFailed: true });
        },
      },
    );
  }

  render(): ReactNode {
    const { parts, allWidth: width, hasFailed } = this.state;
    const { ad, subscription, zelvoPrice, elementPrice } = parts;
    // Both checks are true after a failed first load, so this one must come first; otherwise the
    // skeleton would hide the way to retry.
    if (!zelvoPrice.length && hasFailed) return <LoadFailedView onRetry={() => this._onRefresh()} />;
    if (!zelvoPrice.length) return <FeedSkeleton width={width} />;
    return (
      <ScrollView style={styles.page}>
        <AdSwiperView
          width={width}
          data={ad}
          autoPlay
          itemClick={({ linkUrl, showTitlebar }) => ActionUtils.intentAction(this, linkUrl, showTitlebar)}
        />
        <CategoryIconGridView
          width={width}
          data={subscription}
          column={5}
          cateItemClick={(item) => openOwnScreen(item, Number(this.pid))}
        />
        <View style={[styles.gap, styles.underIcons]} />
        <RecordView record={zelvoPrice} render={() => renderZelvoPrice(zelvoPrice)} />
        <View style={styles.gap} />
        <RecordView record={elementPrice} render={() => renderElementPrice(elementPrice)} />
        <View style={styles.estimate}>
          <ZVTouchableOpacity
            accessibilityRole="button"
            style={[styles.button, { backgroundColor: globals.__NAV_BAR_BG_COLOR__ }]}
            onPress={() => HttpUtils.navigate('PriceCalculatePage')}
          >
            <Text style={styles.buttonText}>点击进入价格测算</Text>
          </ZVTouchableOpacity>
        </View>
      </ScrollView>
    );
  }
}

/**
 * Shared by the gaps and the ground of the button, so that they look like one surface between the
 * white blocks.
 */
const GROUND = '#F6F6F6';

/**
 * Where styles are combined in an array the later one wins: `underIcons` raises the top margin of
 * `gap` from 5 to 15.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  gap: { height: 10, marginTop: 5, backgroundColor: GROUND },
  underIcons: { marginTop: 15 },
  estimate: { alignItems: 'center', paddingVertical: 20, backgroundColor: GROUND },
  button: { width: 300, height: 40, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  buttonText: { fontSize: 15, color: 'white' },
});
