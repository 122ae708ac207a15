import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { QueryList } from '@/components/list/QueryList';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { globals } from '@/base/globals';

import type { CompanySummary } from './company';
import { CompanyBrowserPage } from './CompanyBrowserPage';
import { CompanyFrame } from './CompanyCard';

/** Companies by region and name; each leads straight to its projects. */
export default class AuctionCompanyPages extends CompanyBrowserPage {
  private readonly renderRow = ({ name, id }: CompanySummary): ReactNode =>
    name ? (
      <CompanyFrame onPress={() => this.navigateWithHorizontal('SubscribeListPages', { title: name, id })}>
        <Text numberOfLines={3} style={styles.name}>
          {name}
        </Text>
        <Icon name="chevron-right" size={16} color="#B5B5B5" />
      </CompanyFrame>
    ) : null;

  render(): ReactNode {
    const searchBox = (
      <View style={styles.box}>
        {this.renderArea('black')}
        <View style={styles.divider} />
        {this.renderField()}
      </View>
    );
    return (
      <ScreenFrame
        screen={this}
        bar={{ titleView: searchBox, wideTitle: true, barBGColor: globals.__AUCTION_NAV_NAR_BG_COLOR__ }}
        style={styles.page}
      >
        {this.renderMenu(
          <QueryList<CompanySummary> {...this.question} separatorView={() => null} renderItem={this.renderRow} />,
        )}
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  page: { backgroundColor: '#EFEFEF' },
  box: {
    alignSelf: 'stretch',
    height: 34,
    marginRight: 12,
    paddingLeft: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderRadius: 17,
    backgroundColor: 'white',
  },
  divider: { width: 1, height: 20, backgroundColor: '#CDCDCD' },
  name: { flex: 1, fontSize: 18, fontWeight: 'bold', color: 'black' },
});
