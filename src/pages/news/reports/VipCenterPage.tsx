/*
 * Shows a series of reports with its price above the list of its issues, and sells a year of it.
 * One request serves both parts: the list starts it through fetchInfo, and the reply fills the
 * card from the state and the list through deliver. A press on the card then either opens an issue
 * that is already owned or submits an order, and a finished payment is announced by events.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { LineView } from '@/components/lines/LineView';
import { type FetchPage, ListView } from '@/components/list/ListView';
import { PaymentCover } from '@/components/payment/PaymentCover';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { userChanges } from '@/services/account/userChanges';
import { actionOrder } from '@/services/payment/orders';
import { listOf } from '@/services/http/paging';
import { Payment } from '@/services/payment/Payment';
import { getParams } from '@/services/links/navigation';
import { callSpecialist } from '@/services/device/phone';
import { events, REPORT_CHANNELS_CHANGED } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { type ReportInfo, type ReportRow, REPORTS_BOUGHT } from './report';
import { ReportRowView } from './ReportRowView';
import { SeriesCard } from './SeriesCard';

type State = { info: ReportInfo | null };

/** Sells a year of a series of reports, and shows which issues there have been. */
export default class VipCenterPage extends BasePage<ScreenProps, State> {
  private readonly params: Pick<ReportRow, 'articleID' | 'reportID'> = getParams(this);
  /** Whom to call is told by the login at the start. */
  private readonly payment = new Payment(this, {
    // Other screens are told by events, as this page holds no list of what was bought.
    onPaid: () => {
      events.emit(REPORTS_BOUGHT);
      events.emit(REPORT_CHANNELS_CHANGED);
    },
  });

  state: State = { info: null };

  /**
   * The page number is ignored, because one reply brings all the issues; allLoaded tells the list
   * not to ask for more.
   */
  private readonly fetchInfo: FetchPage = (_page, deliver, fail) => {
    const { articleID } = this.params;
    // Without a login this is undefined, and the request still goes out.
    const corpID = this.getUser()?.corpID;
    const show = (info: ReportInfo) => {
      this.setState({ info });
      deliver(info.list, { allLoaded: true });
    };
    this.requests.load<ReportInfo>('report/info.do', { articleID, corpID }, show, {
      // A reply without a title is refused, so the card never gets an info that it cannot name.
      accepts: (info) => Boolean(info?.title),
      background: true,
      failed: fail,
    });
  };

  private subscribe({ price, list }: ReportInfo): void {
    const { articleID, reportID } = this.params;
    // Who has paid without a result, or had been forgotten by the server, owns the series already.
    const own = listOf<ReportRow>(list).find((row) => row.role && String(row.articleID) === String(articleID));
    // An issue counts as owned when its role is set and it is the one this page was opened with.
    // The ids are compared as strings, so 12 and "12" match. Returning here keeps the owner from
    // paying twice.
    if (own) {
      // The article takes the place of this page, so going back does not lead to the offer again.
      this.replaceWithHorizontal('VipNewsContentPage2', { articleID, title: own.title });
      return;
    }
    this.payment.doPaySubmit(actionOrder('pay/reportOrder.do', { reportID, money: price }, userChanges.tell));
  }

  render(): ReactNode {
    const { info } = this.state;
    return (
      <ScreenFrame
        screen={this}
        style={styles.page}
        bar={{ title: '报告会员中心', barBGColor: 'white' }}
        overlay={<PaymentCover payment={this.payment} />}
      >
        <SeriesCard info={info} onSubscribe={(known) => this.subscribe(known)} onCall={() => callSpecialist(this.getUser())} />
        <View style={styles.issues}>
          <Text style={styles.heading}>过往目录</Text>
          <LineView />
          <ListView<ReportRow>
            refreshable={false}
            listViewWidth={globals.__ScreenWidth__ - 2 * MARGIN}
            fetchingViewHeight={300}
            separatorView={() => <View style={styles.separator} />}
            onFetch={this.fetchInfo}
            renderItem={(row) => <ReportRowView row={row} opens={false} />}
          />
        </View>
      </ScreenFrame>
    );
  }
}

/**
 * Must stand above the styles, which read it as soon as the module loads; render reads it later.
 * The list gets its width from it as well: on a screen 390 wide that is 390 - 36 = 354, just the
 * inside of the box.
 */
const MARGIN = 18;

const styles = StyleSheet.create({
  page: { backgroundColor: '#EFEFEF' },
  issues: {
    flex: 1,
    marginHorizontal: MARGIN,
    marginBottom: MARGIN,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: 'white',
  },
  heading: { padding: 12, fontSize: 16, fontWeight: 'bold', color: '#222222' },
  separator: { height: 1, backgroundColor: '#f1f1f1' },
});
