/*
 * Shows reports from `report/index.do` in a list, narrowed by a search text, a `pid` or both. The
 * search bar writes its text into a field and refreshes the list, which then fetches through a
 * function that reads that field. A purchase event refreshes the same list.
 */
import { createRef, type ReactNode } from 'react';

import { BackButton } from '@/components/bars/BackButton';
import { SearchTitleView } from '@/components/bars/SearchTitleView';
import { type ListHandle, ListView } from '@/components/list/ListView';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { getParams } from '@/services/links/navigation';
import { events } from '@/base/events';

import { type ReportRow, REPORTS_BOUGHT } from './report';
import { ReportRowView } from './ReportRowView';

type Params = {
  /** Which reports, such as -1 for those that the user has bought. */
  pid?: number;
  /** Takes the place of the search. */
  title?: string;
  text?: string;
};

/** Finds reports by a text, or under a title lists those of one kind. */
export default class VipNewsListPage extends BasePage {
  private readonly params: Params = getParams(this);
  private readonly list = createRef<ListHandle<ReportRow>>();
  /**
   * Not state, so a new text draws nothing by itself: whoever changes it must also refresh the
   * list. It reads `params`, which must therefore be declared above it.
   */
  private text = this.params.text ?? '';

  protected screenDidMount(): void {
    this.own(events.on(REPORTS_BOUGHT, () => this.list.current?.refresh()));
  }

  private readonly search = (text: string): void => {
    this.text = text;
    // The text is stored first, because the request built during the refresh reads it.
    this.list.current?.refresh({ noRefreshAnim: true });
  };

  /**
   * The parameters come from a function rather than a fixed object, so that a later request
   * carries the text as it is then.
   */
  private readonly fetchReports = this.requests.pages(
    'report/index.do',
    () => ({ search: this.text, pid: this.params.pid }),
    (reply) => reply.list,
  );

  private createSearchTitle(): ReactNode {
    const goBack = () => this.goBack();
    return (
      <SearchTitleView
        text={this.text}
        start={<BackButton extraWidth={-10} onPress={goBack} />}
        searchesWhenCleared
        onSearch={this.search}
        onCancel={goBack}
      />
    );
  }

  render(): ReactNode {
    const { title } = this.params;
    return (
      <ScreenFrame screen={this} bar={title ? { title } : { customNavBar: this.createSearchTitle() }}>
        <ListView<ReportRow>
          ref={this.list}
          onFetch={this.fetchReports}
          renderItem={(row) => <ReportRowView row={row} />}
        />
      </ScreenFrame>
    );
  }
}
