import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { TitleTimeRow } from '@/components/feed/TitleTimeRow';
import { type Category, CategoryColumn, categoryWidth, soundCategories } from '@/components/filters/CategoryColumn';
import { ItemSeparatorView } from '@/components/lines/ItemSeparatorView';
import { type FetchPage, ListView } from '@/components/list/ListView';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { wasRead, type ReadIds, updateReadIdsByKey } from '@/services/storage/readMarks';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { SearchEntry } from './components/SearchEntry';

type Id = number | string;
export type FuturesNews = { id: Id; title: string; time?: string | null };
/** A category with the first page of its news. */
export type FuturesCategory = Category & { list?: FuturesNews[] | null };

type State = { categories: FuturesCategory[]; cid: Id | null; ids: ReadIds };

const CATEGORIES = 'business/queryFuturesNews.do';
const KEYWORDS =
  '螺纹,铁矿,焦炭,焦煤,动力煤,橡胶,铜,铝,铅,锌,镍,铁矿,塑料,PTA,PP,PVC,甲醇,豆粕,菜粕,棉花,白糖,玉米,大豆,豆油,棕榈,黄金,白银';

/** Analyses of the futures markets by category. */
export default class FuturesAnalyzeNewsPage extends BasePage<ScreenProps, State> {
  state: State = { categories: [], cid: null, ids: [] };

  /** The first category's news come along with the categories. */
  private firstNews: FuturesCategory['list'];

  protected screenDidMount(): void {
    const show = (reply: FuturesCategory[]) => {
      const categories = soundCategories<FuturesCategory>(reply);
      const [{ id, list }] = categories;
      this.firstNews = list;
      this.setState({ categories, cid: id });
    };
    this.requests.load(CATEGORIES, { page: 1 }, show, { accepts: (reply) => soundCategories(reply).length > 0 });
  }

  protected componentDidFocus(): void {
    updateReadIdsByKey('news', (ids) => this.setState({ ids }));
  }

  private readonly select = (cid: Id): void => {
    if (cid !== this.state.cid) this.setState({ cid });
  };

  private readonly loadMore = this.requests.pagesOfOwnSize('business/queryNewsByMore.do', () => ({ id: this.state.cid }));

  private readonly loadPage: FetchPage = (page, deliver, fail) => {
    if (page > 1) {
      this.loadMore(page, deliver, fail);
      return;
    }
    if (this.firstNews) {
      deliver(this.firstNews);
      this.firstNews = null;
      return;
    }
    const { cid } = this.state;
    const find = (reply: unknown) => soundCategories<FuturesCategory>(reply).find(({ id }) => id === cid);
    const show = (reply: FuturesCategory[]) => {
      this.setState({ categories: soundCategories(reply) });
      deliver(find(reply)!.list);
    };
    this.requests.load(CATEGORIES, { page, id: cid }, show, {
      accepts: (reply) => Boolean(find(reply)),
      background: true,
      failed: fail,
    });
  };

  private readonly open = (data: FuturesNews): void =>
    this.navigateWithHorizontal('NewsContentPage2', {
      data,
      cid: this.state.cid,
      pid: data.id,
      isFromBusiness: 'futures',
    });

  private readonly toSearch = (): void =>
    this.navigateWithoutAnimation('NewsSearchPage', { keywords: KEYWORDS, isFromBusiness: 'futures' });

  private createNews(): ReactNode {
    const { cid, ids } = this.state;
    return (
      <View style={styles.news}>
        <ListView<FuturesNews>
          key={cid}
          listViewWidth={globals.__ScreenWidth__ - categoryWidth()}
          separatorView={() => <ItemSeparatorView />}
          onFetch={this.loadPage}
          renderItem={(row) => (
            <ZVTouchableOpacity onPress={() => this.open(row)}>
              <TitleTimeRow title={row.title} time={row.time} isRead={wasRead(ids, row.id)} fontSize={15} />
            </ZVTouchableOpacity>
          )}
        />
      </View>
    );
  }

  render(): ReactNode {
    const { categories, cid } = this.state;
    const bar = {
      title: '期货分析',
      rightItemTitle: '期货数据',
      rightItemFunc: () => this.replaceWithHorizontal('FuturePage1'),
    };
    return (
      <ScreenFrame screen={this} bar={bar}>
        {cid !== null && (
          <>
            <SearchEntry onPress={this.toSearch} />
            <View style={styles.content}>
              <CategoryColumn categories={categories} selected={cid} onSelect={this.select} />
              {this.createNews()}
            </View>
          </>
        )}
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  content: { flex: 1, flexDirection: 'row' },
  news: { flex: 1 },
});
