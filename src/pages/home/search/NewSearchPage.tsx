/*
 * Supplies the article side of a search: the request's action and field, the look of a row and
 * what opening it does. The base class loads the pages, draws them through renderRow and calls
 * open itself when a single row is found.
 */
import type { ReactNode } from 'react';

import { NewsItemView } from '@/components/feed/NewsItemView';
import { type NewsItem, pressRow } from '@/components/feed/pressRow';
import { TitleTimeItemView } from '@/components/feed/TitleTimeItemView';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { updateReadIdsByKey, wasRead } from '@/services/CommonUtils';
import { type ReadIds } from '@/services/storage/readMarks';

import type { SearchParams } from './search';
import { SearchResults } from './SearchResults';

/** The rows that a tap opens, beside ads. */
const OPENED = ['news', 'zvhNew', 'zichan'];

type State = { ids?: ReadIds };

/** The articles and notices of assets that a search finds. */
export default class NewSearchPage extends SearchResults<NewsItem, State> {
  protected readonly action = 'applets/indexByProduct_v2.do';
  protected readonly background = 'white';

  protected fields() {
    return { search: this.keyword };
  }

  /**
   * Adds data to what the base class hands on, and leaves the keyword out, so the next search
   * starts with an empty field.
   */
  protected nextSearch(): SearchParams {
    const { type, data } = this.params;
    return { type, data };
  }

  /**
   * The base class reloads changed channels here, so its method must still run. The read ids are
   * asked for on every focus, which lets an article opened from this list show as read on return.
   */
  protected componentDidFocus(): void {
    super.componentDidFocus();
    updateReadIdsByKey('news', (ids) => this.setState({ ids }));
  }

  /**
   * Repeats the checks of renderRow, since the base class can call this without a tap.
   */
  protected open(row: NewsItem): void {
    if (row.deleted) return;
    if (row.type === 'ad' || OPENED.includes(row.type)) pressRow(row, 0, this);
  }

  protected renderRow(row: NewsItem): ReactNode {
    if (row.deleted) return null;
    const { text: title, time, hits, defaultPicUrl: img } = row;
    if (row.type !== 'ad' && !OPENED.includes(row.type)) return <TitleTimeItemView title={title} time={time} selectable />;
    const look =
      row.type === 'ad'
        ? { isAd: true, color: row.color }
        : { tag: row.channelName, isRead: wasRead(this.state.ids, row.id), selectable: true };
    return (
      <ZVTouchableOpacity accessibilityRole="button" activeOpacity={0.9} onPress={() => this.open(row)}>
        <NewsItemView title={title} time={time} hits={hits} img={img} {...look} />
      </ZVTouchableOpacity>
    );
  }
}
