/*
 * Shows the posts of one circle and type that match a keyword, all three taken from the route. The
 * search page gives its place to this one, so going back skips the search.
 */
import type { ReactNode } from 'react';

import { colors } from '@/components/colors';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { getParams } from '@/services/links/navigation';

import { PostList } from './components/PostList';

/** The posts of a circle that a keyword finds. */
export default class QuanSearchListPage extends BasePage {
  private readonly params = getParams(this);

  render(): ReactNode {
    // The keyword is the title and part of the query at once. Without it no list is mounted and so
    // nothing is requested, which avoids an unfiltered search.
    const { id, type, keyword } = this.params;
    return (
      <ScreenFrame screen={this} bar={{ title: keyword }} style={{ backgroundColor: colors.page }}>
        {keyword && (
          <PostList
            navigation={this.props.navigation}
            action="business/queryListSell.do"
            hasOwnPageSize
            query={{ id, type, keyword }}
            type={type}
            isUncut
            refreshable={false}
            allLoadedView={this._renderPaginationAllLoadedView}
          />
        )}
      </ScreenFrame>
    );
  }
}
