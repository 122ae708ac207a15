import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { BarButton, BarItem, FavouriteItem } from '@/components/bars/BottomBar';
import { ShareButton } from '@/components/share/ShareButton';
import { Text } from '@/components/text/Text';
import { HtmlBlock } from '@/components/web/HtmlBlock';
import { whenAllowed } from '@/services/account/whenAllowed';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { listOf } from '@/services/http/paging';
import { monitorCompany, type MonitoredCompany } from '@/services/lots/monitorCompany';
import { COMPANY_MONITORED, events } from '@/base/events';
import { settings } from '@/settings';

import { Attachments } from './components/Attachments';
import { Card } from './components/Card';
import { Companies } from './components/Companies';
import { type ListingKind, ListingPage } from './components/ListingPage';
import { RegistrationBox } from './components/RegistrationBox';
import { exportListing } from './exportListing';
import { auctionContacts, type AuctionDetail, BODY_STYLE, type ListingAttachment } from './listing';

/** What needs a phone number before anyone can call or register. */
const NEEDS_PHONE = ['new', 'fyszy'];

/** An auction or a tender. */
export default class AuctionDetailPages2 extends ListingPage<AuctionDetail> {
  protected readonly type = this.params.type ?? 'new';

  protected readonly kind: ListingKind<AuctionDetail> = {
    title: '拍卖招标详情',
    request: ['disposalNew/getArt.do', { version: 2 }],
    facts: (listing: AuctionDetail) => [
      ['项目类型：', [listing.infoTypeName, listing.noticeTypeName].filter(Boolean).join('-')],
      ['所属行业：', listing.industryTypeName],
      ['所在区域：', listing.region],
      ['价 格：', listing.price],
      ['拍卖时间：', listing.auctionBidsTime],
      ['发布时间：', listing.updateTime],
    ],
    contacts: auctionContacts,
    noContacts: '暂无联系方式',
    closedHeight: 300,
  };

  protected barProps() {
    return { rightItemView: <ShareButton showLabel color="#454545" onPress={this.toShare} /> };
  }

  protected isCallable({ tel }: AuctionDetail): boolean {
    return !NEEDS_PHONE.includes(this.type) || Boolean(tel && tel !== '无');
  }

  protected screenDidMount(): void {
    super.screenDidMount();
    this.own(events.on(COMPANY_MONITORED, this.showMonitored));
  }

  private readonly showMonitored = ({ company, isMonitored }: MonitoredCompany): void => {
    const { ownerCompany, agencyCompany } = this.state.listing ?? {};
    if (company === ownerCompany) this.update({ isSubOwner: isMonitored });
    if (company === agencyCompany) this.update({ isSubAgency: isMonitored });
  };

  private readonly monitor = (company: string, field: 'isSubOwner' | 'isSubAgency'): void =>
    this.forMembers(this.state.listing?.isCompanyRole, () =>
      monitorCompany(this, {
        company,
        isOn: () => Boolean(this.state.listing?.[field]),
        question: '确认取消监控该企业？',
        done: () => AlertUtils.alertWithMsg('操作成功'),
      }),
    );

  private readonly goPdf = ({ isPDFRole, title }: AuctionDetail): void =>
    this.forMembers(isPDFRole, () =>
      exportListing(this.requests, title, ['disposalNew/getPdf.do', { id: this.params.id }]),
    );

  private readonly register = ({ isSignRole, title, sourceUrl }: AuctionDetail): void =>
    whenAllowed({ right: isSignRole, offer: () => this.openBox('registration') }, () =>
      this.navigateWithHorizontal('ApplyPage', { name: title, url: sourceUrl }),
    );

  protected renderContent(listing: AuctionDetail): ReactNode {
    const files = listOf<ListingAttachment>(listing.attachmentList);
    return (
      <>
        <Companies listing={listing} onMonitor={this.monitor} />
        <Text style={styles.notice}>
          {`本项目如有变动，恕不另行通知，一切以业主/代理公司为主，最终解释权归${settings.recyclingSite}所有！`}
        </Text>
        {(!!listing.content || files.length > 0) && (
          <Card>
            <HtmlBlock html={listing.content} navigation={this.props.navigation} css={BODY_STYLE} />
            <Attachments files={files} />
          </Card>
        )}
      </>
    );
  }

  protected renderBarItems(listing: AuctionDetail): ReactNode {
    return (
      <>
        <BarItem
          icon="download"
          text="导出"
          color={listing.isPDFRole ? undefined : '#B5B5B5'}
          onPress={() => this.goPdf(listing)}
        />
        <FavouriteItem isFavorite={listing.isFavorite} onPress={() => this.toFavor(listing)} />
      </>
    );
  }

  protected renderBarButtons(listing: AuctionDetail): ReactNode {
    if (!listing.sourceUrl) return null;
    return (
      <BarButton
        text="前往报名"
        color="#F49A22"
        share={2}
        disabled={!this.isCallable(listing)}
        onPress={() => this.register(listing)}
      />
    );
  }

  protected renderBoxes(): ReactNode {
    return <RegistrationBox isOpen={this.state.box === 'registration'} user={this.getUser()} onClose={this.closeBox} />;
  }
}

const styles = StyleSheet.create({
  notice: {
    marginTop: 10,
    marginHorizontal: 10,
    padding: 10,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: '#FDECEC',
    fontSize: 13,
    lineHeight: 19,
    color: 'red',
  },
});
