import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { BarItem, FavouriteItem } from '@/components/bars/BottomBar';
import { ReportBox } from '@/components/dialogs/ReportBox';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { HtmlBlock } from '@/components/web/HtmlBlock';
import { cleanTypedHtml } from '@/services/html/cleanHtml';
import { AlertUtils } from '@/services/alerts/AlertUtils';

import { Card } from './components/Card';
import { type ListingKind, ListingPage } from './components/ListingPage';
import { BODY_STYLE, tradeContacts, type TradeDetail } from './listing';

const NAMES: Record<string, string> = { sell: '供应', buy: '求购' };
/** Notices are kept apart from what traders publish. */
const NOTICES = ['dispose', 'auction'];
const REPORT_REASONS = ['涉嫌诈骗', '虚假货源', '货源已售', '地区错误'];

/** A supply, a purchase or a factory's own notice. */
export default class AuctionDetailPages extends ListingPage<TradeDetail> {
  protected readonly type = this.params.type ?? '';
  private readonly isNotice = NOTICES.includes(this.type);

  protected readonly kind: ListingKind<TradeDetail> = {
    title: `${Object.hasOwn(NAMES, this.type) ? NAMES[this.type] : '企业处置'}详情`,
    request: [this.isNotice ? 'disposalNew/getArt.do' : 'disposalNew/getSalesNote.do'],
    facts: ({ region, industryTypeName, price, updateTime }: TradeDetail) => [
      ['所在地：', region],
      ['所属行业：', industryTypeName],
      ['价 格：', price],
      ['发布时间：', updateTime],
    ],
    contacts: tradeContacts,
    noContacts: '暂无联系方式!',
    closedHeight: 150,
  };

  private readonly sendReport = (reason: string, description: string): void => {
    this.closeBox();
    const report = { label: this.type, content: `${reason}:${description}`, topicId: this.params.id };
    this.requests.send<string>('disposalNew/report.do', report, (text) => AlertUtils.alertWithMsg(text), {
      background: true,
    });
  };

  protected renderTitleAction(): ReactNode {
    return (
      <ZVTouchableOpacity
        accessibilityRole="button"
        hitSlop={10}
        style={styles.report}
        onPress={() => this.openBox('report')}
      >
        <Icon name="warning" size={16} color="red" />
        <Text style={styles.reportText}>举报</Text>
      </ZVTouchableOpacity>
    );
  }

  protected renderContent({ content }: TradeDetail): ReactNode {
    return (
      <Card>
        <Text style={styles.head}>项目内容</Text>
        <HtmlBlock html={this.isNotice ? content : cleanTypedHtml(content)} navigation={this.props.navigation} css={BODY_STYLE} />
      </Card>
    );
  }

  protected renderBarItems(listing: TradeDetail): ReactNode {
    return (
      <>
        <BarItem icon="share" text="分享" onPress={this.toShare} />
        <FavouriteItem isFavorite={listing.isFavorite} onPress={() => this.toFavor(listing)} />
      </>
    );
  }

  protected renderBoxes(): ReactNode {
    return (
      <ReportBox
        isOpen={this.state.box === 'report'}
        reasons={REPORT_REASONS}
        onSend={this.sendReport}
        onClose={this.closeBox}
      />
    );
  }
}

const styles = StyleSheet.create({
  report: { flexDirection: 'row', alignItems: 'center', gap: 3, paddingTop: 4 },
  reportText: { fontSize: 13, color: 'red' },
  head: { marginBottom: 8, fontSize: 18, fontWeight: 'bold', color: 'black' },
});
