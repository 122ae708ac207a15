import type { ReactNode } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import { ListView } from '@/components/list/ListView';
import { BasePage } from '@/components/screen/BasePage';
import { RequestCover } from '@/components/screen/RequestCover';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { ScreenRequests } from '@/services/http/ScreenRequests';
import { ToastUtils } from '@/services/alerts/ToastUtils';
import { getParams } from '@/services/links/navigation';
import type { ScreenProps } from '@/base/navigationTypes';

import { type Booking, type BookingCompany, bookingFault } from './booking';
import { BookingDialog } from './components/BookingDialog';
import { CompanyCardView } from './components/CompanyCardView';

type State = Omit<Booking, 'sms'> & {
  /** Nothing until the user types another number than their own. */
  sms?: string;
  /** The company of the marked card, which the dialog is about. */
  data: BookingCompany | null;
  /** Whether the dialog shows. */
  report: boolean;
};

/** The companies that work with the buyers and sellers of a market, each to be booked. */
export default class OpenShowCompany extends BasePage<ScreenProps, State> {
  private readonly booking = new ScreenRequests();
  private readonly fetch = this.requests.whole('quote/getCompanies.do', { mvid: getParams(this).id });

  state: State = { data: null, report: false, name: '' };

  protected screenDidMount(): void {
    this.own(() => this.booking.close());
  }

  private readonly select = (company: BookingCompany): void =>
    this.setState(({ data }) => ({ data: data?.id === company.id ? null : company }));

  private readonly toReport = (data: BookingCompany): void => this.setState({ data, report: true });

  private readonly hideReport = (): void => this.setState({ report: false });

  private readonly toCompanyPage = (): void => {
    this.hideReport();
    const url = this.state.data?.webUrl;
    if (url) this.navigateWithHorizontal('QuanPage', { url, hideWebViewNavBar: true, showWebViewTitleBar: true });
  };

  private phone(): string {
    return this.state.sms ?? this.getUser()?.username ?? '';
  }

  private readonly submitOpen = (): void => {
    Keyboard.dismiss();
    const { data, name } = this.state;
    const sms = this.phone();
    const fault = bookingFault({ sms, name });
    if (fault) {
      AlertUtils.alertWithMsg(fault, '确定');
      return;
    }
    this.booking.send(
      'futures/futuresAccount.do',
      { id: data!.id, sms, name },
      () => {
        this.setState({ report: false, name: '' });
        ToastUtils.show('预约成功');
      },
      { failed: (error) => ToastUtils.show(error) },
    );
  };

  private createDialog(): ReactNode {
    const { data, report, name } = this.state;
    return (
      <RequestCover requests={this.booking} loadingText="预约中" style={styles.cover}>
        <BookingDialog
          isOpen={report}
          company={data}
          sms={this.phone()}
          name={name}
          onChange={(change) => this.setState(change as State)}
          onClose={this.hideReport}
          onDetails={this.toCompanyPage}
          onSubmit={this.submitOpen}
        />
      </RequestCover>
    );
  }

  render(): ReactNode {
    return (
      <ScreenFrame screen={this} bar={{ title: '企业加工' }} overlay={this.createDialog()} style={styles.page}>
        <ListView<BookingCompany>
          pagination={false}
          refreshable={false}
          separatorView={() => null}
          onFetch={this.fetch}
          renderItem={(company) => (
            <CompanyCardView
              data={company}
              isSelected={company.id === this.state.data?.id}
              onSelect={this.select}
              onClick={this.toReport}
            />
          )}
        />
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  page: { backgroundColor: '#f0f0f0' },
  cover: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
