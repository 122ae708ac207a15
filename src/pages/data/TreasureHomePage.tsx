/*
 * Shows the key figures of the data hub as a header over a list that mixes section bars and
 * articles. `hubRows` turns the reply into those rows, and `renderRow` draws each by its kind.
 * Which articles look read depends on ids held in the state, which are fetched again whenever the
 * page gains focus.
 */
import type { ReactNode } from 'react';

import { QueryList } from '@/components/list/QueryList';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { type ReadIds, updateReadIdsByKey, wasRead } from '@/services/storage/readMarks';
import { MARKET_VOTED } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { PolicyRow } from './components/PolicyRow';
import { SectionHeaderBar } from './components/SectionHeaderBar';
import { TreasureHeaderView } from './components/TreasureHeaderView';
import { type HubRow, hubRows, type TreasureHomeReply } from './dataHub';

type Props = ScreenProps & { /** Leads from a category to all its articles. */ newsHeaderMoreCallback(title: string): void };

/**
 * Made once outside the class, so the list gets the same array at each render.
 */
const VOTES = [MARKET_VOTED];

/** Whether a title keeps enough letters beside its category and time. */
const hasRoomForFacts = () => globals.__ScreenWidth__ > 18 * (15 + globals.font);

/** The first page of the data hub: its figures over the latest articles. */
export class TreasureHomePage extends BasePage<Props, { ids: ReadIds }> {
  state = { ids: [] };

  protected componentDidFocus(): void {
    updateReadIdsByKey('policy', (ids) => this.setState({ ids }));
  }

  render(): ReactNode {
    return (
      <ScreenFrame screen={this} bar={{ title: '数据宝' }}>
        <QueryList<HubRow, TreasureHomeReply | null>
          action="treasure/index.do"
          isWhole
          reloadsOn={VOTES}
          pick={hubRows}
          renderHeader={(reply) => reply && <TreasureHeaderView data={reply} navigation={this.props.navigation} />}
          renderItem={this.renderRow}
          separatorMarginLeft={0}
          emptyView={() => null}
          allLoadedView={() => null}
        />
      </ScreenFrame>
    );
  }

  /**
   * A `section` field tells a heading from an article. For `isShort` the font setting counts as
   * well as the width: at 1 the limit is 18 * 16 = 288, so a width of 320 has room, but at 3 it is
   * 324 and the same screen has not.
   */
  private readonly renderRow = (row: HubRow): ReactNode =>
    'section' in row ? (
      <SectionHeaderBar title={row.section} onMore={() => this.props.newsHeaderMoreCallback(row.section)} />
    ) : (
      <PolicyRow article={row.article} isRead={wasRead(this.state.ids, row.article.articleID)} isShort={hasRoomForFacts()} />
    );
}
