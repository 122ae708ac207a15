import type { ContextType, ReactElement, ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { IconButton } from '@/components/icons/IconButton';
import type { UserWatchContext } from '@/components/screen/UserWatchContext';
import { MapButton } from '@/components/touch/MapButton';
import { HttpUtils } from '@/services/http/HttpUtils';
import { unasked } from '@/services/http/unasked';
import { ActionUtils } from '@/services/links/ActionUtils';
import { openPriceMap, SCRAP_STEEL_MAP } from '@/services/links/priceMap';
import { type ChannelLists, openDataSeries } from '@/services/quotes/dataSeries';
import type { QuoteMarketRow } from '@/services/quotes/markets';
import { MINOR_METALS, SCRAP_STEEL } from '@/services/quotes/sections';
import { navigateWithTabName } from '@/services/links/navigation';
import { __DUVAVAV_SPOT_MODULES_RELOAD_NOTIFICATION__, events } from '@/base/events';

import { openIcon, openQuoteCard } from './channelLinks';
import { type ChannelParts, type ChannelReply, namedSubscriptions, partsOf } from './channelParts';
import { NewsChannelModule, type NewsChannelState } from './NewsChannelModule';
import { ProductHeader, type ProductHeaderActions } from './ProductHeader';

type State = NewsChannelState & {
  /** The chosen group of regional prices. */
  regionsIndex: number;
};

/** Rare earths, which the channel of minor metals has an icon for. */
const RARE_EARTHS = 2202;
const WITH_PUBLISHING = [52, MINOR_METALS, 1000];

/** The channel of one section of the trade: its prices and other figures over its news. */
export class ProductChannelModule extends NewsChannelModule<State> {
  protected readonly moduleName = 'ProductChannelModule';
  private market?: QuoteMarketRow;

  state: State = { ...NewsChannelModule.startOfNews(), regionsIndex: 0 };

  protected moduleDidMount(): void {
    super.moduleDidMount();
    if (this.pid !== MINOR_METALS) return;
    this.requests.loadList<QuoteMarketRow>(
      'quote/queryQuote.do',
      { id: MINOR_METALS, filter: { variety: RARE_EARTHS } },
      ([first]) => (this.market = first),
      { background: true },
    );
  }

  /** Figures of industries are closed to those without the right: those of another user never stay in sight. */
  protected userDidChange(shown: () => void): void {
    if (this.isVisible) {
      const isUnasked = unasked.isNow();
      const keepsContent = isUnasked && !this.isOfEarlierDay;
      const loadAnew = () => unasked.during(isUnasked, () => this.loadAnew());
      const clear = () => this.setState(NewsChannelModule.startOfNews(), loadAnew);
      void this.renewHeader(shown, () => keepsContent || clear());
      return;
    }
    // Loaded when it is entered.
    this.isLoaded = false;
    const isSame = (this.context as ContextType<typeof UserWatchContext>)?.isForSameUser();
    if (isSame && !this.isOfEarlierDay) shown();
    else this.setState(NewsChannelModule.startOfNews(), shown);
  }

  protected partsFrom(reply: ChannelReply): ChannelParts {
    const parts = partsOf(reply);
    if (this.pid !== SCRAP_STEEL) return parts;
    return { ...parts, subscription: namedSubscriptions(parts.subscription) };
  }

  /** For who lacks the right to this channel. */
  private channelLists(): ChannelLists {
    const { moreData, showData, roleName } = this.props;
    return { moreData, showData, roleName, guessVid: { id: this.pid } };
  }

  private readonly actions: ProductHeaderActions = {
    openAd: ({ linkUrl, showTitlebar }) => ActionUtils.intentAction(this, linkUrl, showTitlebar),
    openIcon: (item) => openIcon(item, this.pid, this.market),
    openQuote: (card) => openQuoteCard(card, this.pid, this.state.parts.subscription),
    openIndustryGroup: ({ mvnid: mvnId, name: title }) =>
      HttpUtils.navigate('ProductDataListPage', { mvnId, title, ...this.channelLists() }),
    openSeries: (series) => openDataSeries(series, this.channelLists()),
    selectRegions: (regionsIndex) => this.setState({ regionsIndex }),
    selectNews: (newsNavIndex) => this.setState({ newsNavIndex }, () => this.loadAnew()),
  };

  protected renderHeader(): ReactElement {
    const { parts, allWidth, regionsIndex, newsNavIndex } = this.state;
    return (
      <ProductHeader
        {...{ parts, regionsIndex, newsNavIndex }}
        pid={this.pid}
        width={allWidth}
        boxTag={this.props.boxTag}
        actions={this.actions}
      />
    );
  }

  /** An area that is tapped on the map leads to its prices. */
  private readonly openMap = (): void =>
    openPriceMap(
      SCRAP_STEEL_MAP,
      (indexArea) => {
        events.emit(__DUVAVAV_SPOT_MODULES_RELOAD_NOTIFICATION__, indexArea);
        navigateWithTabName(this.props.navigation, 'SpotPage', { isIndex: true, indexArea });
      },
      true,
    );

  protected renderOverlay(): ReactNode {
    if (this.pid === SCRAP_STEEL && this.state.parts.subscription.length) {
      return <MapButton onPress={this.openMap} />;
    }
    return WITH_PUBLISHING.includes(this.pid) && <PublishButton />;
  }
}

function PublishButton() {
  return (
    <IconButton
      label="发布供求"
      name="compose"
      size={24}
      color="white"
      style={styles.publish}
      onPress={() => HttpUtils.navigate('QuanNewPublishPage')}
    />
  );
}

const styles = StyleSheet.create({
  publish: {
    position: 'absolute',
    right: 15,
    bottom: 100,
    width: 50,
    height: 50,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#3675FC',
    boxShadow: '0 2px 8px rgba(0,0,0,0.25)',
  },
});
