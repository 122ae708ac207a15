/*
 * Shows price indexes on tabs, two as a rule and five when the page is opened from the data hub.
 * The page decides on the tabs, the shared link and the frame; the module on each tab loads its
 * own table by the tab's id. A tap on a row goes on to the history of that index, subject to the
 * row's `role`.
 */
import type { ReactNode } from 'react';

import { AdStrip } from '@/components/ads/AdStrip';
import { QueryList } from '@/components/list/QueryList';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { ShareButton } from '@/components/share/ShareButton';
import { ListTableHead, ListTableRow } from '@/components/table/ListTable';
import { TabPage, TabPagerView } from '@/components/tabs/TabPagerView';
import { firstAdOf } from '@/services/ads/firstAdOf';
import { priceColor } from '@/services/CommonUtils';
import type { CategoryItem } from '@/services/links/navigateLink';
import { openHistory } from '@/services/quotes/openHistory';
import type { PriceRow } from '@/services/quotes/quote';
import { getParams } from '@/services/links/navigation';
import { toShare } from '@/services/sharing/share';
import { settings } from '@/settings';


/** One value of an index; `diffName` is the material or the region. */
export type ScrapIndexRow = PriceRow;

/**
 * The ids go to the service as the query's `id`, so they cannot be renumbered here at will.
 */
const TABS = [
  { id: 1, label: '品种指数' },
  { id: 2, label: '地区指数' },
];
/**
 * Has to equal the id of the regions tab above, as the module picks its first column title by it.
 */
const REGIONS = 2;
/** The card of the data hub also leads to the indexes of single regions. */
const DATA_HUB = -1;
const REGIONAL_TABS = [
  { id: 3, label: '华东指数' },
  { id: 4, label: '华南指数' },
  { id: 5, label: '河北指数' },
];
const SHARED_TEXT = '致力于为大宗商品金融机构及产业用户提供权威的数据服务。';

/** The service's own indexes of scrap prices. */
export default class SteelDataIndexPage extends BasePage {
  private readonly params: CategoryItem = getParams(this);

  /**
   * The user's `corpID` goes along when there is a user; without one it is `undefined` and sharing
   * still runs.
   */
  private readonly share = (): void => {
    const page = `${settings.dataHost}/data2/common/fgzsByDuvavav.do`;
    toShare(0, SHARED_TEXT, '泽沃产业数据库', page, settings.shareThumbnail, this.getUser()?.corpID);
  };

  render(): ReactNode {
    const { pid, pName } = this.params;
    // `Number` lets a `pid` of '-1' in text match as well. The spread makes a new array, so `TABS`
    // itself stays at two.
    const tabs = Number(pid) === DATA_HUB ? [...TABS, ...REGIONAL_TABS] : TABS;
    return (
      <ScreenFrame
        screen={this}
        bar={{ title: pName ?? '', rightItemView: <ShareButton onPress={this.share} /> }}
        header={<AdStrip ad={firstAdOf('IIndexZhiShu')} screen={this} heightToWidth={110 / 640} />}
        overlay={this.waterMark()}
      >
        <TabPagerView autoResetCurrentPage={false} underline={false} activeColor="#0A70E2">
          {tabs.map(({ id, label }) => (
            <TabPage key={id} tabLabel={label}>
              <ScrapIndexTableModule id={id} pid={pid} />
            </TabPage>
          ))}
        </TabPagerView>
      </ScreenFrame>
    );
  }
}

type ModuleProps = { id: number; pid: CategoryItem['pid'] };

function ScrapIndexTableModule({ id, pid }: ModuleProps) {
  // Built inside the component because the first title depends on `id`: tab 2 says region, while
  // the others, 3 to 5 included, say material. Titles, keys and widths match by position, and key
  // 2 of `colorRule` is the third column, `uad`.
  const layout = {
    headers: [id === REGIONS ? '地区' : '料型', '指数', '涨跌幅', '日期'],
    itemKeys: ['diffName', 'priceStr', 'uad', 'dateTime'],
    flexArr: [3, 2, 2, 2],
    colorRule: { 2: priceColor },
  };
  // Two ids meet here: the row's own `pid`, renamed `product`, tells which history to open, while
  // the section's `pid` from the props names the channel of the offer. The new name keeps the
  // first from hiding the second. A `diffName` of 重废 gives the title 废钢指数-重废.
  const open = ({ pid: product, diffName, priceStr: price, uad, role }: ScrapIndexRow) =>
    openHistory({ id: product, item: `废钢指数-${diffName ?? ''}`, price, uad }, {}, { right: role, offer: { channel: pid ?? '' } });
  return (
    <QueryList<ScrapIndexRow>
      isWhole
      separatorMarginLeft={10}
      action="index/fgzsByDuvavav.do"
      query={{ id }}
      renderHeader={() => <ListTableHead layout={layout} />}
      renderItem={(row) => <ListTableRow layout={layout} row={row} onPress={() => open(row)} />}
    />
  );
}
