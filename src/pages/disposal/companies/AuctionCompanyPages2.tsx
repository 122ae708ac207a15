import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { ToastUtils } from '@/services/alerts/ToastUtils';

import { CompanyBrowserPage } from './CompanyBrowserPage';
import { CompanyCards } from './CompanyCards';
import { PictureHead, pictureHeight } from './PictureHead';

/** How much of the picture lies behind the content. */
const OVERLAP = 100;

/** The company library: who sells on the disposal board, and whom of them to monitor. */
export default class AuctionCompanyPages2 extends CompanyBrowserPage {
  private renderMonitorIcon(): ReactNode {
    return (
      <ZVTouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="已监控"
        hitSlop={12}
        onPress={() => this.navigateWithHorizontal('CompanyMonitorPages', {})}
      >
        <Icon name="aperture" size={22} color="#454545" />
        <View style={styles.badge} />
      </ZVTouchableOpacity>
    );
  }

  render(): ReactNode {
    const height = pictureHeight(534);
    return (
      <ScreenFrame
        screen={this}
        bar={{ title: '企业库', barBGColor: 'white', rightItemView: this.renderMonitorIcon() }}
        style={styles.page}
      >
        <View style={styles.picture}>
          <PictureHead icon="factory" height={height} />
        </View>
        <Text fixedSize style={[styles.claim, { height: height - OVERLAP }]}>
          找企业 · 看项目 · 盯动态
        </Text>
        <View style={styles.row}>
          {this.renderArea('white')}
          <View style={styles.field}>{this.renderField()}</View>
          <ZVTouchableOpacity accessibilityRole="button" style={styles.search} onPress={this.toSearch}>
            <Text fixedSize style={styles.searchText}>
              搜索
            </Text>
          </ZVTouchableOpacity>
        </View>
        {this.renderMenu(
          <CompanyCards
            {...this.question}
            screen={this}
            onMonitored={(text) => ToastUtils.show(text, 0)}
          />,
        )}
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  page: { backgroundColor: '#EFEFEF' },
  picture: { position: 'absolute', top: 0, left: 0, right: 0 },
  claim: { paddingHorizontal: 16, paddingTop: 24, fontSize: 20, fontWeight: 'bold', color: 'white' },
  row: { height: 40, paddingHorizontal: 12, flexDirection: 'row', alignItems: 'center', gap: 10 },
  field: { flex: 1, height: 34, paddingLeft: 12, borderRadius: 17, flexDirection: 'row', backgroundColor: 'white' },
  search: { minHeight: 40, justifyContent: 'center' },
  searchText: { fontSize: 15, color: 'white' },
  badge: { position: 'absolute', top: -2, right: -3, width: 8, height: 8, borderRadius: 4, backgroundColor: 'red' },
});
