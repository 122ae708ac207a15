/*
 * Builds screens that show a list of notices under a bar. A caller hands noticePage a function
 * that turns the menu entry into a description of the list, and gets back a component that reads
 * the entry from its navigation parameters and passes the description to NoticeList.
 */
import type { ComponentType, ReactNode } from 'react';

import { LineView } from '@/components/lines/LineView';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import type { CategoryItem } from '@/services/links/navigateLink';
import { SCRAP_STEEL } from '@/services/quotes/sections';
import { getParams } from '@/services/links/navigation';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { type Notice, type NoticeKind, NoticeList } from './NoticeList';

/**
 * Number lets a pid match whether it arrives as a number or as text; undefined becomes NaN and
 * matches nothing.
 */
export const isScrapSteel = (pid: unknown) => Number(pid) === SCRAP_STEEL;

export const searchHint = (pid: unknown) =>
  isScrapSteel(pid) ? '请输入您想搜索的钢厂名称' : '请输入您想搜索的名称';

/** The bar of a screen about adjustments; that of scrap steel leads to the summary of the day. */
export const noticeBar = (screen: BasePage, { id, pid, pName }: CategoryItem) => ({
  title: pName ?? '',
  barBGColor: globals.__NAV_TWO_BG_COLOR__,
  ...(isScrapSteel(pid) && {
    rightItemTitle: '调价汇总',
    // For other sections the spread of false adds nothing, so their bar gets no item on the right.
    rightItemFunc: () => screen.navigateWithHorizontal('SteelAdjustPriceSummary', { id }),
  }),
});

/** Makes a screen of notices; `describe` gets the entry of the menu that opened it. */
export function noticePage<Row extends Notice>(
  describe: (item: CategoryItem) => NoticeKind<Row>,
): ComponentType<ScreenProps> {
  return class NoticePage extends BasePage {
    private readonly item: CategoryItem = getParams(this);
    /**
     * Must stay below item, since fields are set in order. It is worked out once per screen, so
     * renders share the same description.
     */
    private readonly kind = describe(this.item);

    render(): ReactNode {
      return (
        <ScreenFrame screen={this} bar={noticeBar(this, this.item)} overlay={this.waterMark()}>
          <LineView color="transparent" height={10} />
          <NoticeList screen={this} kind={this.kind} />
        </ScreenFrame>
      );
    }
  };
}
