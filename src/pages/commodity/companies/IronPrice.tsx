import { createRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CallSheet, type CallSheetHandle } from '@/components/dialogs/CallSheet';
import type { ChoiceQuery } from '@/components/filters/SearchWithChoices';
import { type ListHandle, ListView } from '@/components/list/ListView';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { tellConnectionLost } from '@/services/http/connectionLost';
import type { FetchPage } from '@/services/http/paging';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { type OreOffer, OreOfferRow } from './OreOfferRow';
import { OfferSearchMenuBar } from './OfferSearchMenuBar';

export type OfferContact = { name: string; corpSms?: string | null };

type State = {
  /** What the offers can be chosen by; nothing until the first list has come. */
  labels: string[];
};

const ANY = '请选择';
const ORE = { type: '铁矿石' };
/** Opens the phone's dialler where no number is known. */
const DIALLER = 'tel:';

/** Iron ore on offer, and whom to call for it. */
export default class IronPrice extends BasePage<ScreenProps, State> {
  state: State = { labels: [] };

  private readonly list = createRef<ListHandle<OreOffer>>();
  private readonly callSheet = createRef<CallSheetHandle>();
  private wanted: { companyName: string; label?: string } = { companyName: '' };

  private readonly loadOffers = this.requests.pages('index/resourceOffer.do', () => ({ ...ORE, ...this.wanted }));

  private readonly onFetch: FetchPage = (...request) => {
    this.queryLabels();
    this.loadOffers(...request);
  };

  private queryLabels(): void {
    this.requests.loadList<{ label: string }>(
      'index/labelName.do',
      { ...ORE, label: '', companyName: '', page: 1, pageSize: globals.__SYS_PAGE_SIZE__ },
      (rows) => this.setState({ labels: [ANY, ...rows.map(({ label }) => label).filter(Boolean)] }),
      { background: true },
    );
  }

  private readonly reload = ({ category, keyword }: ChoiceQuery): void => {
    this.wanted = { companyName: keyword, label: category === ANY ? '' : category };
    this.list.current?.refresh({ noRefreshAnim: true });
  };

  private readonly call = ({ factoryCorpId }: OreOffer): void =>
    this.requests.loadList<OfferContact>(
      'index/getSms.do',
      { factoryCorpId },
      (contacts) => {
        const people = contacts.map(({ name, corpSms }) => ({ name, tel: corpSms ?? DIALLER }));
        this.callSheet.current?.call(people.length ? people : [{ tel: DIALLER }]);
      },
      { keepsContent: true, failed: tellConnectionLost },
    );

  render(): ReactNode {
    return (
      <ScreenFrame
        screen={this}
        style={styles.page}
        bar={{ title: '资源报盘', barBGColor: 'white', titleTextColor: 'black' }}
        overlay={<CallSheet ref={this.callSheet} />}
      >
        <View style={styles.content}>
          <OfferSearchMenuBar
            searchBarHeight={36}
            placeholder="请输入品名或公司名称"
            navData={this.state.labels}
            containerHeight={globals.__ScreenHeight__ - globals.__SYS_NAV_BAR_HEIGHT__}
            reloadAction={this.reload}
          >
            <ListView<OreOffer>
              ref={this.list}
              style={styles.offers}
              firstLoader={false}
              keyboardDismissMode="on-drag"
              separatorView={() => null}
              onFetch={this.onFetch}
              renderItem={(offer) => <OreOfferRow offer={offer} onCall={this.call} />}
            />
          </OfferSearchMenuBar>
        </View>
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  page: { backgroundColor: '#F6F5F5' },
  content: { flex: 1 },
  offers: { flex: 1, backgroundColor: 'white' },
});
