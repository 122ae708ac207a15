/*
 * Adds the header of one channel to the shared news module: a grid of category icons in five
 * columns and, below it, a ticker of price news. Both take their data from the parts in the
 * inherited state. An icon opens the link it carries, while the ticker opens the page of mill
 * prices for this channel's pid.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { HttpUtils } from '@/services/http/HttpUtils';
import { navigateLink } from '@/services/links/navigateLink';
import sign from '@imgs/paperFlash.png';

import type { IconItem } from '../components/CategoryIconGridView';
import { ChannelCategoryGridView } from '../components/ChannelCategoryGridView';
import { TickerBox } from '../components/TickerBox';
import { HeaderSections } from '../feed/HeaderSections';
import { NewsChannelModule, type NewsChannelState } from '../product/NewsChannelModule';

/** What paper mills do with the prices of their products. */
const MILL_PRICES = { id: 450, pName: '成品快讯' };

/**
 * The whole item goes along as the second argument, not just its address.
 */
const openIcon = (item: IconItem): void => navigateLink(item.pURL, item);

/** The channel of waste paper. */
export class PaperChannelModule extends NewsChannelModule {
  protected readonly moduleName = 'PaperChannelModule';

  state: NewsChannelState = NewsChannelModule.startOfNews();

  /**
   * The pid is read at the tap, and the fixed id and pName are added to it.
   */
  private readonly openMillPrices = (): void =>
    HttpUtils.navigate('ZhiAdjustPricePage', { pid: this.pid, ...MILL_PRICES });

  protected renderHeader(): ReactElement {
    const { parts, allWidth } = this.state;
    // The sections pair their data with a function, so neither view is built until HeaderSections
    // calls for it. The texts are reversed on the new array that map returns, which leaves the
    // list in the state in its own order.
    const { subscription, newsFlash } = parts;
    return (
      <HeaderSections
        sections={[
          [subscription, () => <ChannelCategoryGridView data={subscription} column={5} cateItemClick={openIcon} />],
          [
            newsFlash,
            () => (
              <View style={styles.flash}>
                <TickerBox
                  testID="paper-flash"
                  texts={newsFlash.map(({ priceStr }) => priceStr).reverse()}
                  sign={sign}
                  width={allWidth}
                  onPress={this.openMillPrices}
                />
              </View>
            ),
          ],
        ]}
      />
    );
  }
}

const styles = StyleSheet.create({ flash: { marginTop: 5, marginBottom: 10 } });
