/*
 * Draws one tab of a hub, with the tab's kind settling the action asked, the name of the keyword
 * field, the background and the row view. The selection comes from the page above and goes two
 * ways: to SelectionList, which starts the list anew when it changes, and into fields, which turns
 * it into the request. Requests run through the page's own requests object, so this component
 * keeps no loading state itself.
 */
import { type ReactNode, useRef } from 'react';
import { StyleSheet } from 'react-native';

import { ScrapBaseRowView } from '@/components/company/ScrapBaseRowView';
import { FlashNewsItemView } from '@/components/feed/FlashNewsItemView';
import type { NewsItem } from '@/components/feed/pressRow';
import type { ListHandle } from '@/components/list/ListView';
import { SpotQuoteRowView } from '@/components/quote/SpotQuoteRowView';
import type { BasePage } from '@/components/screen/BasePage';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import type { ScrapBase } from '@/services/market/scrapBase';
import { whenAllowed } from '@/services/account/whenAllowed';
import type { MarketListRow, QuoteMarketRow } from '@/services/quotes/markets';
import { openQuoteAd } from '@/services/quotes/openQuoteAd';
import { SCRAP_STEEL } from '@/services/quotes/sections';
import { globals } from '@/base/globals';

import { openBase, type Selection } from '../yard';
import { SelectionList } from './SelectionList';

/** What the lists of the hub hold. */
const KINDS = {
  bases: { action: 'index/jidiByDuvavav.do', keyword: 'keyword', isGrey: false },
  /** News of changed prices. */
  adjustments: { action: 'index/jidiByDuvavav.do', keyword: 'keyword', isGrey: true },
  dismantlers: { action: 'index/disEnterprise.do', keyword: 'title', isGrey: true },
  quotes: { action: 'index/disQueryQuote.do', keyword: 'title', isGrey: false },
};

/**
 * A new kind needs an entry in KINDS and, unless its rows are scrap bases, a branch in createRow,
 * because bases and dismantlers share the code at its end.
 */
export type YardTab = {
  label: string;
  kind: keyof typeof KINDS;
  /** How the server tells the lists of one action apart. */
  type?: number;
  /** Sends where the user is. */
  isNearby?: boolean;
};

type Props = {
  tab: YardTab;
  page: BasePage;
  pid?: number | string;
  selection: Selection | null;
  isShown: boolean;
  headerView?(): ReactNode;
};

/**
 * Nothing in a row is checked to tell these shapes apart; createRow casts by the tab's kind, so
 * the kind and the action's reply must agree.
 */
type Row = ScrapBase | NewsItem | MarketListRow;

/** One list of the hub of scrap bases. */
export function SteelYardModule({ tab, page, pid, selection, isShown, headerView }: Props) {
  const list = useRef<ListHandle<Row>>(null);
  const { action, keyword, isGrey } = KINDS[tab.kind];

  // The keyword is sent under the name that the kind asks for. A nearby tab sends province, city,
  // keyword, type 1, lng and lat; a dismantlers tab sends the same words as title, and its type is
  // undefined. When isNearby is not set, the spread adds no fields.
  const fields = () => ({
    province: selection?.province,
    city: selection?.city,
    [keyword]: selection?.keyword,
    type: tab.type,
    ...(tab.isNearby && { lng: globals.longitude ?? undefined, lat: globals.latitude ?? undefined }),
  });
  // Navigation is handed to whenAllowed as a callback together with the row's hasRight, so the
  // detail page isn't opened directly from here. The pid is added to the row, as the detail page
  // gets its data in one object.
  const openMarket = (row: QuoteMarketRow) =>
    whenAllowed({ right: row.hasRight, offer: { channel: pid } }, () =>
      page.navigateWithHorizontal('OldSpotDetailPage', { data: { ...row, pid } }),
    );
  const refresh = () => list.current?.refresh();

  const createRow = (row: Row, index: number) => {
    if (tab.kind === 'quotes') {
      return <SpotQuoteRowView data={row as MarketListRow} onClick={openMarket} adOnPress={openQuoteAd} />;
    }
    if (tab.kind === 'adjustments') {
      const { id, text, time, defaultPicUrl } = row as NewsItem;
      return (
        <ZVTouchableOpacity
          testID="adjustment"
          activeOpacity={0.7}
          onPress={() => page.navigateWithHorizontal('NewsContentPage2', { data: { id } })}
        >
          <FlashNewsItemView title={text} time={time} img={defaultPicUrl} />
        </ZVTouchableOpacity>
      );
    }
    // Left for bases and dismantlers. The pid may arrive as a string, so it is made a number
    // before the strict comparison that picks the detail layout. The refresh passed along reloads
    // this list when the opened page calls it.
    const base = row as ScrapBase;
    return (
      <ZVTouchableOpacity
        testID="scrap-base"
        activeOpacity={0.7}
        onPress={() => openBase(page, Number(pid) === SCRAP_STEEL, { row: base, index, pid, refresh })}
      >
        <ScrapBaseRowView {...base} />
      </ZVTouchableOpacity>
    );
  };
  return (
    <SelectionList<Row>
      ref={list}
      selection={selection}
      isShown={isShown}
      style={isGrey ? styles.grey : styles.white}
      separatorView={isGrey ? () => null : undefined}
      headerView={headerView}
      onFetch={page.requests.pages(action, fields)}
      renderItem={createRow}
    />
  );
}

const styles = StyleSheet.create({
  grey: { flex: 1, backgroundColor: '#F6F5F5' },
  white: { flex: 1, backgroundColor: 'white' },
});
