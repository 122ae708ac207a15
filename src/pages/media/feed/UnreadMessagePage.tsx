/*
 * Loads all tips at once, without pages, and tells the page before this one when they have been
 * shown. A tap on a row leads to the comments or to the article, depending on the kind of tip,
 * while the sender and the article box have ways of their own.
 */
import type { ReactNode } from 'react';

import { ListView } from '@/components/list/ListView';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import type { FetchPage } from '@/services/http/paging';
import { getParams } from '@/services/links/navigation';
import { afterTransitions } from '@/base/afterTransitions';

import { isComment, type TipItem, TipRow } from './components/TipRow';

/** Comments on the user's self-media articles, and praises of them. */
export default class UnreadMessagePage extends BasePage {
  /** `callback` is told each time that the user has the newest before them. */
  private readonly params: { callback?(): void } = getParams(this);
  private readonly load = this.requests.whole('business/getTips.do');

  private readonly onFetch: FetchPage = (page, deliver, fail, options) => {
    // The rows are delivered before the callback runs, so the opener clears its count only after a
    // load has brought something. A failed load goes to fail and leaves the count alone.
    const show: typeof deliver = (rows) => {
      deliver(rows);
      this.params.callback?.();
    };
    const load = () => this.load(page, show, fail, options);
    // A load that nobody asked for starts at once; the others wait until the screen transitions
    // are over.
    if (options?.isUnasked) load();
    else afterTransitions(load);
  };

  private openArticle({ zelvoArticle, articleID }: TipItem): void {
    // A tip without its article still opens by id, with an empty title.
    const data = { title: zelvoArticle?.title ?? '', id: articleID };
    this.navigateWithHorizontal('NewsContentPage', { data, isFromBusiness: 'zelvo' });
  }

  private open(item: TipItem): void {
    if (isComment(item)) this.navigateWithHorizontal('CommentListPage', { generalID: item.generalID });
    else this.openArticle(item);
  }

  render(): ReactNode {
    return (
      <ScreenFrame screen={this} bar={{ title: '消息' }}>
        <ListView<TipItem>
          pagination={false}
          onFetch={this.onFetch}
          renderItem={(item) => (
            <TipRow
              item={item}
              onSender={() => this.navigateWithHorizontal('MyZelvoIndexPage', { corpID: item.corpID })}
              onArticle={() => this.openArticle(item)}
              onPress={() => this.open(item)}
            />
          )}
        />
      </ScreenFrame>
    );
  }
}
