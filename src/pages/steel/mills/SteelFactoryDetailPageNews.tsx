import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { LineView } from '@/components/lines/LineView';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { NoDataOrErrorView } from '@/components/status/NoDataOrErrorView';
import { Text } from '@/components/text/Text';
import { newTimeColor, updateReadIdsByKey, wasRead } from '@/services/CommonUtils';
import { listOf } from '@/services/http/paging';
import { unasked } from '@/services/http/unasked';
import { whenAllowed } from '@/services/account/whenAllowed';
import { isFullMember } from '@/services/account/roles';
import { SCRAP_STEEL } from '@/services/quotes/sections';
import { callPhone } from '@/services/device/phone';
import { type ReadIds } from '@/services/storage/readMarks';
import { __DUVAVAV_PRICETABLE_RELOAD_PAGE__, events } from '@/base/events';

import type { Example } from './examples';
import { FactoryContactsView } from './FactoryContactsView';
import { FactoryPriceTableView } from './FactoryPriceTableView';
import type { FactoryContact, FactoryPriceRow, MillNews } from './mill';
import { MillNewsRows } from './MillNewsRows';
import { MillPage, type MillState } from './MillPage';
import { MillPictures } from './MillPictures';
import { type MillTab, MillTabs } from './MillTabs';
import { SizeDetail } from './SizeDetail';

/** All of them: the news have no pages. */
const MOST_NEWS = 200;
const DISCLAIMER =
  '免责声明：本价格表由泽沃根据钢厂（或其废钢供应商）提供的未税采购价采集汇编，仅供市场参考。受调研时点、更新周期等因素影响，表中信息可能存在延迟或后续调整。使用者应自行核实数据准确性，泽沃不对因直接或间接使用本表信息引发的任何风险或损失承担责任。';

type State = MillState & {
  news: MillNews[];
  /** What the reader has opened. */
  ids: ReadIds;
  /** The first tab that there is until the reader chooses. */
  tab: MillTab | null;
  detail: { row: FactoryPriceRow; example: Example } | null;
  isDetailOpen: boolean;
};

/** A mill with what it pays, who takes deliveries and how its prices have changed. */
export default class SteelFactoryDetailPageNews extends MillPage<State> {
  state: State = { mill: null, news: [], ids: [], tab: null, detail: null, isDetailOpen: false };

  private newsChanged = false;

  protected screenDidMount(): void {
    super.screenDidMount();
    if (!this.params.id) return;
    this.own(events.on(__DUVAVAV_PRICETABLE_RELOAD_PAGE__, this.onArticleOpened));
    this.queryNews();
  }

  protected userDidChange(shown: () => void): void {
    super.userDidChange(shown);
    if (this.params.id) this.queryNews(true);
  }

  /** An open article tells of itself again and again; the reader sees the list after it. */
  private readonly onArticleOpened = (): void => {
    if (this.props.navigation.isFocused()) this.queryNews(true);
    else this.newsChanged = true;
  };

  protected componentDidFocus(): void {
    super.componentDidFocus();
    this.renewNews();
  }

  /** What could not be had with the prices comes with those that the reader loads again. */
  componentDidUpdate(_props: unknown, { mill }: State): void {
    if (mill !== this.state.mill) this.renewNews();
  }

  private renewNews(): void {
    if (!this.newsChanged) return;
    this.newsChanged = false;
    this.queryNews(true);
  }

  private queryNews(background = false): void {
    const { id, name: category } = this.params;
    updateReadIdsByKey('news', (ids) => this.setState({ ids }));
    const dropsContent = unasked.dropsContent();
    const failed = () => {
      this.newsChanged = true;
      if (dropsContent) this.setState({ news: [] });
    };
    this.requests.loadList<MillNews>(
      'news/queryNewsBySteelMill.do',
      { id, category, page: 1, pageSize: MOST_NEWS },
      (news) => this.setState({ news }),
      { background, isSilent: background, keepsContent: true, failed },
    );
  }

  private get tabs(): MillTab[] {
    const { mill, news } = this.state;
    const isThere: Record<MillTab, boolean> = {
      价格表: this.prices.length > 0,
      图例: this.prices.some(({ images }) => images),
      历史调价: news.length > 0,
      备注说明: Boolean(mill?.remark),
    };
    return (Object.keys(isThere) as MillTab[]).filter((tab) => isThere[tab]);
  }

  private get unread(): number {
    const { news, ids } = this.state;
    return news.filter(({ id, time }) => newTimeColor(time) && !wasRead(ids, id)).length;
  }

  private readonly call = ({ corpSms }: FactoryContact): void =>
    whenAllowed({ right: isFullMember(), offer: { reason: 'membersOnly', channel: SCRAP_STEEL } }, () =>
      callPhone(corpSms),
    );

  private readonly openPicture = (address: string): void =>
    this.navigateWithoutAnimation('ImageGalleryPage', {
      // The server names the small form of a picture so.
      images: [address.replaceAll('src', '')],
      index: 0,
      showPageMark: false,
      callback: () => undefined,
    });

  private readonly openNews = ({ id }: MillNews): void =>
    this.navigateWithHorizontal('NewsContentPage2', { data: { id } });

  private readonly openDetails = (row: FactoryPriceRow, example: Example): void =>
    this.setState({ detail: { row, example }, isDetailOpen: true });

  private createPrices(): ReactNode {
    return (
      <>
        <View style={styles.effect}>
          <Text style={styles.effectText}>
            执行时间：<Text style={styles.red}>{this.state.mill?.topText?.dateTime}</Text>
          </Text>
          <Text style={styles.effectText}>不含税报价</Text>
        </View>
        {this.createNamedTable() ?? (
          <FactoryPriceTableView
            data={this.prices}
            showName={this.params.showName}
            onPress={this.openPrice}
            openDetails={this.openDetails}
          />
        )}
        <Text style={styles.disclaimer}>{DISCLAIMER}</Text>
      </>
    );
  }

  private createTab(tab: MillTab | undefined): ReactNode {
    const { news, ids, mill } = this.state;
    switch (tab) {
      case '图例':
        return <MillPictures rows={this.prices} onPress={this.openPicture} />;
      case '历史调价':
        return <MillNewsRows news={news} ids={ids} onPress={this.openNews} />;
      case '备注说明':
        return <Text style={styles.remark}>{mill?.remark}</Text>;
      default:
        return this.createPrices();
    }
  }

  private createDetail(): ReactNode {
    const { detail, isDetailOpen } = this.state;
    const { name, priceStr, uad } = detail?.row ?? {};
    return (
      <SizeDetail
        isOpen={isDetailOpen}
        title={`${this.params.name ?? ''}-${name ?? ''}（${priceStr ?? ''} ${uad ?? ''}）`}
        example={detail?.example ?? null}
        onClose={() => this.setState({ isDetailOpen: false })}
      />
    );
  }

  render(): ReactNode {
    const { mill } = this.state;
    const { tabs } = this;
    const tab = tabs.find((one) => one === this.state.tab) ?? tabs[0];
    return (
      <ScreenFrame
        screen={this}
        bar={{
          title: this.title,
          showBarBorderBottomLine: true,
          rightItemTitle: '分享',
          rightItemFunc: this.share,
        }}
        overlay={this.createDetail()}
      >
        {this.params.id ? (
          <ScrollView>
            {this.createCard({ logoSize: 40, isNews: true, fontStyle: { fontSize: 12 } })}
            <LineView height={8} color="#F4F4F4" />
            {mill?.listFactoryName && <FactoryContactsView data={listOf(mill.listFactoryName)} onPress={this.call} />}
            {mill && tab && (
              <MillTabs
                tabs={tabs}
                selected={tab}
                unread={this.unread}
                onSelect={(chosen) => this.setState({ tab: chosen })}
              />
            )}
            {this.createTab(tab)}
          </ScrollView>
        ) : (
          <NoDataOrErrorView isVisible text="没有找到该钢厂" />
        )}
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  effect: { padding: 10, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 4 },
  effectText: { fontSize: 14, color: '#454545' },
  red: { color: 'red' },
  disclaimer: { padding: 10, fontSize: 14, lineHeight: 20, color: '#aaaaaa' },
  remark: { padding: 10, fontSize: 14, lineHeight: 22, color: '#454545' },
});
