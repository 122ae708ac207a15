import { createRef, type ReactNode } from 'react';

import noMessage from '@imgs/default/noMessage.png';
import { NewsItemView } from '@/components/feed/NewsItemView';
import type { NewsItem } from '@/components/feed/pressRow';
import { TitleTimeItemView } from '@/components/feed/TitleTimeItemView';
import { ShrinkingPages } from '@/components/list/editable/ShrinkingPages';
import { EmptyPicture } from '@/components/list/EmptyPicture';
import { type ListHandle, ListView } from '@/components/list/ListView';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { ZVTouchableHighlight } from '@/components/touch/ZVTouchableHighlight';
import { type ReadIds, updateReadIdsByKey, wasRead } from '@/services/storage/readMarks';
import { copyText } from '@/services/sharing/copyText';
import { ActionUtils } from '@/services/links/ActionUtils';
import { openItem } from '@/services/links/openItem';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

/** The types whose rows look like news; ads look so too, all others are a text. */
const NEWS_TYPES = ['news', 'zvhNew', 'zichan', 'sell'];

/** What the service has sent to the user. */
export default class InboxPage extends BasePage<ScreenProps, { ids: ReadIds }> {
  state: { ids: ReadIds } = { ids: [] };

  private readonly list = createRef<ListHandle<NewsItem>>();

  private readonly pages = new ShrinkingPages<NewsItem>({
    load: (page, done, failed) => {
      const { corpID } = this.getUser() ?? {};
      const request = { page, pageSize: globals.__SYS_PAGE_SIZE__, hasDisposalNew: true, corpID };
      this.requests.load('index/inboxQueryData.do', request, done, { failed, background: true });
    },
    // Each type counts its own ids, and ads may have none.
    idOf: ({ type, id }) => id && `${type} ${id}`,
  });

  private rows(): NewsItem[] {
    return this.list.current?.getRows() ?? [];
  }

  protected componentDidFocus(): void {
    updateReadIdsByKey('news', (ids) => this.setState({ ids }));
  }

  private readonly _pressRow = ({ type, id, link, showTitlebar }: NewsItem): void => {
    if (type === 'ad') ActionUtils.intentAction(this, link, showTitlebar);
    else openItem(type, id, 'mixed');
  };

  private readonly _longPressRow = ({ text }: NewsItem): void => {
    if (text) void copyText(text);
  };

  /** The row goes at once, and comes back when the server refuses. */
  private readonly deleteAction = (item: NewsItem): void => {
    const place = this.rows().indexOf(item);
    this.showRows(this.rows().filter((row) => row !== item));
    this.pages.beginDeletion();
    this.requests.send(
      'index/deletePushMessageIOS.do',
      { id: item.id },
      () => {
        this.pages.endDeletion(1);
        if (!this.rows().length && this.pages.hasMore) this.list.current?.refresh({ noRefreshAnim: true });
      },
      {
        background: true,
        failed: () => {
          const rows = this.rows();
          this.showRows([...rows.slice(0, place), item, ...rows.slice(place)]);
          this.pages.endDeletion(0);
        },
      },
    );
  };

  private showRows(rows: NewsItem[]): void {
    this.list.current?.updateDataSource(rows);
  }

  render() {
    return (
      <ScreenFrame screen={this} bar={{ title: '收件箱' }}>
        <ListView<NewsItem>
          ref={this.list}
          initialNumToRender={20}
          separatorMarginLeft={10}
          separatorMarginRight={20}
          onFetch={this.pages.fetch}
          renderItem={this.createRow}
          emptyView={(height) => <EmptyPicture source={noMessage} height={height} />}
        />
      </ScreenFrame>
    );
  }

  private readonly createRow = (item: NewsItem): ReactNode => (
    // Not a button, since it may hold one.
    <ZVTouchableHighlight
      underlayColor="#EEF1F6"
      onPress={() => this._pressRow(item)}
      onLongPress={() => this._longPressRow(item)}
    >
      {this.createContent(item)}
    </ZVTouchableHighlight>
  );

  private createContent(item: NewsItem) {
    const { type, text, time, hits, channelName, defaultPicUrl, color } = item;
    const shared = { title: text, time, hits, img: defaultPicUrl };
    if (type === 'ad') return <NewsItemView {...shared} isAd color={color} />;
    if (!NEWS_TYPES.includes(type)) return <TitleTimeItemView title={text} time={time} selectable />;
    return (
      <NewsItemView
        {...shared}
        tag={channelName}
        isRead={wasRead(this.state.ids, item.id)}
        selectable
        deleteAction={() => this.deleteAction(item)}
      />
    );
  }
}
