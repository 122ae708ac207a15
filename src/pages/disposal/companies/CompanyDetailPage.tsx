import { createRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { changeModule } from '@/components/tabs/changeModule';
import { type TabChange, TabPage, TabPagerView } from '@/components/tabs/TabPagerView';
import { listOf } from '@/services/http/paging';
import { unasked } from '@/services/http/unasked';
import { getParams } from '@/services/links/navigation';
import { type MonitoredCompany, monitorCompany } from '@/services/lots/monitorCompany';
import { COMPANY_MONITORED, events, MONITOR_LISTENER } from '@/base/events';
import type { ScreenProps } from '@/base/navigationTypes';

import type { CompanySummary, detailParams } from './company';
import { CompanyBusinessInfoView } from './CompanyBusinessInfoView';
import { CompanyCard } from './CompanyCard';
import { CompanyContactsView } from './CompanyContactsView';
import { CompanyProjectListView } from './CompanyProjectListView';

type State = Pick<CompanySummary, 'isSubscribe' | 'isShow'>;

/** A company of the disposal board: what it offers, its registration, and whom to call. */
export default class CompanyDetailPage extends BasePage<ScreenProps, State> {
  private readonly params: Partial<ReturnType<typeof detailParams>> = getParams(this);
  private readonly name = this.params.title ?? '';
  private readonly projects = createRef<CompanyProjectListView>();

  state: State = { isSubscribe: this.params.isSubscribe, isShow: this.params.isShow };

  protected screenDidMount(): void {
    this.own(
      events.on(COMPANY_MONITORED, ({ company, isMonitored }: MonitoredCompany) => {
        if (company === this.name) this.setState({ isSubscribe: isMonitored });
      }),
    );
  }

  /** What the screen was opened with is that of the user before, and goes with him even if nothing newer comes. */
  protected userDidChange(shown: () => void): void {
    const fields = { keyWord: this.name, page: 1, pageSize: 20, region: '' };
    const show = (reply: unknown) => {
      const own = listOf<CompanySummary>(reply).find(({ id }) => String(id) === String(this.params.id));
      if (own) this.setState({ isSubscribe: own.isSubscribe, isShow: own.isShow }, shown);
    };
    const failed = unasked.keepsContent() ? undefined : () => this.setState({ isSubscribe: false });
    this.requests.load('disposalNew/getCompanies.do', fields, show, { background: true, failed });
  }

  private readonly setSubByCompany = (): void =>
    monitorCompany(this, {
      company: this.name,
      isOn: () => this.state.isSubscribe === true,
      done: () => events.emit(MONITOR_LISTENER, null),
    });

  private readonly handleChangeTab = (change: TabChange): void => changeModule([this.projects.current], change);

  render(): ReactNode {
    const { isSubscribe, isShow } = this.state;
    const { id = '', province, city, openStatus } = this.params;
    const { navigation } = this.props;
    return (
      <ScreenFrame screen={this} bar={{ title: '企业详情', barBGColor: 'white' }} style={styles.page}>
        <View style={styles.head}>
          <CompanyCard
            company={{ id, name: this.name, province, city, openStatus, isSubscribe }}
            nameSize={18}
            onMonitor={isShow === true ? this.setSubByCompany : undefined}
          />
        </View>
        <TabPagerView
          underline={false}
          activeColor="#0A70E2"
          tabsBarBgColor="#fff"
          barBottomLine
          handleChangeTab={this.handleChangeTab}
        >
          <TabPage tabLabel="项目信息">
            <CompanyProjectListView ref={this.projects} navigation={navigation} id={id} />
          </TabPage>
          <TabPage tabLabel="工商信息">
            <CompanyBusinessInfoView id={id} />
          </TabPage>
          <TabPage tabLabel="更多联系人">
            <CompanyContactsView id={id} />
          </TabPage>
        </TabPagerView>
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  page: { backgroundColor: '#F6F7F8' },
  head: { paddingBottom: 10 },
});
