/*
 * Lists accounts in one of two directions, chosen by a param of the page, and opens the account
 * that is tapped.
 */
import type { ReactNode } from 'react';

import { QueryList } from '@/components/list/QueryList';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { getParams } from '@/services/links/navigation';
import { AUTHOR_FOLLOWED } from '@/base/events';

import { type FanItem, FansRowView } from './components/FansRowView';

type Params = {
  /**
   * Left out, it counts as false, and the list shows whom the account follows.
   */
  corpID?: number | string;
  /** Its fans; otherwise those that it follows. */
  isFans?: boolean;
  title?: string;
};

/** Who follows a self-media account, or whom it follows. */
export default class FansListPage extends BasePage {
  private readonly params: Params = getParams(this);
  /**
   * Has to stand below params, since fields are set in order. Being a field, it stays the same
   * object from render to render.
   */
  private readonly query = { corpID: this.params.corpID };

  /**
   * An arrow function, so that it keeps its page when a row calls it.
   */
  private readonly open = (account: Pick<FanItem, 'corpID'>): void =>
    this.navigateWithHorizontal('MyZelvoIndexPage', account);

  render(): ReactNode {
    return (
      <ScreenFrame screen={this} bar={{ title: this.params.title }}>
        <QueryList<FanItem>
          action={this.params.isFans ? 'business/queryMyFans.do' : 'business/queryMyFollow.do'}
          query={this.query}
          reloadsOn={[AUTHOR_FOLLOWED]}
          keyboardDismissMode="on-drag"
          renderItem={(item) => <FansRowView item={item} callback={this.open} />}
        />
      </ScreenFrame>
    );
  }
}
