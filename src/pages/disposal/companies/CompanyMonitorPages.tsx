import { createRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ListHandle } from '@/components/list/ListView';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { unasked } from '@/services/http/unasked';
import { COMPANY_MONITORED, events, MONITOR_LISTENER } from '@/base/events';
import type { ScreenProps } from '@/base/navigationTypes';

import type { CompanySummary, MonitoredCompanyList } from './company';
import { CompanyCards } from './CompanyCards';
import { PictureHead, pictureHeight } from './PictureHead';

type State = Pick<MonitoredCompanyList, 'count' | 'subCount'>;

/** The companies that the user monitors, and how many more are allowed. */
export default class CompanyMonitorPages extends BasePage<ScreenProps, State> {
  private readonly list = createRef<ListHandle<CompanySummary>>();

  state: State = { count: 0, subCount: 0 };

  /** Other screens, such as that of an auction, add companies and change the counts too. */
  protected screenDidMount(): void {
    this.own(events.on(COMPANY_MONITORED, () => this.list.current?.refresh()));
  }

  /** The list brings the counts of the present user. */
  protected userDidChange(shown: () => void): void {
    if (unasked.keepsContent()) shown();
    else this.setState({ count: 0, subCount: 0 }, shown);
  }

  private readonly take = (reply?: Partial<MonitoredCompanyList> | null): unknown => {
    this.setState({ count: reply?.count ?? 0, subCount: reply?.subCount ?? 0 });
    return reply?.list;
  };

  render(): ReactNode {
    const { count, subCount } = this.state;
    return (
      <ScreenFrame screen={this} bar={{ title: '已监控', barBGColor: 'white' }} style={styles.page}>
        <PictureHead icon="aperture" height={pictureHeight(320)}>
          <View style={styles.counts}>
            <Count label="已监控" count={count} />
            <Count label="剩余" count={subCount} />
          </View>
        </PictureHead>
        <CompanyCards
          ref={this.list}
          action="disposalNew/getSubCompanies.do"
          pick={this.take}
          screen={this}
          onlyMonitored
          onMonitored={() => events.emit(MONITOR_LISTENER, null)}
        />
      </ScreenFrame>
    );
  }
}

const Count = ({ label, count }: { label: string; count: number }) => (
  <View style={styles.half}>
    <Text style={styles.count}>{label}</Text>
    <Text style={styles.count}>{`${count}家`}</Text>
  </View>
);

const styles = StyleSheet.create({
  page: { backgroundColor: '#EFEFEF' },
  counts: { flexDirection: 'row' },
  half: { flex: 1, alignItems: 'center', gap: 3 },
  count: { fontSize: 15, fontWeight: 'bold', color: 'white' },
});
