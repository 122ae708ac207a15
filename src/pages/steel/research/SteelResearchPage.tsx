/*
 * One query list fills the screen. The menu entry's pid picks the server action and its id goes
 * along as the query. A single reply then feeds both parts: its prices the table in the list's
 * header, its news the rows below. The call bar stands under the list and not in it.
 */
import type { ReactNode } from 'react';

import type { NewsItem } from '@/components/feed/pressRow';
import { QueryList } from '@/components/list/QueryList';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import type { CategoryItem } from '@/services/links/navigateLink';
import { getParams } from '@/services/links/navigation';

import { CallBar } from './CallBar';
import { type IndicatorRow, IndicatorTable } from './IndicatorTable';
import { ResearchNewsRow } from './ResearchNewsRow';

export type ResearchReply = { title?: string | null; news?: NewsItem[] | null; price?: IndicatorRow[] | null };

const STAINLESS = 'index/priceByFbxg.do';
/**
 * The lookup passes pid through Number(), so '484' and 484 find the same action. A pid without an
 * entry gets the fallback in render, and so does a missing one, which becomes NaN or 0.
 */
const ACTIONS: Record<number, string> = {
  484: STAINLESS,
  486: STAINLESS,
  20: 'index/sjByFys.do',
  11: 'index/materialReserve.do',
};

/** The research figures of a section above the news about them. */
export default class SteelResearchPage extends BasePage {
  private readonly params: CategoryItem = getParams(this);

  render(): ReactNode {
    const { id, pid, pName } = this.params;
    return (
      <ScreenFrame screen={this} bar={{ title: pName ?? '' }}>
        <QueryList<NewsItem, ResearchReply | null>
          separatorMarginLeft={10}
          action={ACTIONS[Number(pid)] ?? 'index/tysjByDuvavav.do'}
          query={{ id }}
          pick={(reply) => reply?.news}
          renderHeader={(reply) => <IndicatorTable data={reply?.price} pid={pid} />}
          renderItem={(row) => <ResearchNewsRow row={row} />}
        />
        <CallBar pid={pid} />
      </ScreenFrame>
    );
  }
}
