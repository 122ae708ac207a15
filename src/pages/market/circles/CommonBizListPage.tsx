/*
 * Reads the route's parameters once and hands them to a ChannelPosts list under a pale title bar,
 * keeping no state of its own.
 */
import type { ReactNode } from 'react';

import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { getParams } from '@/services/links/navigation';

import { ChannelPosts } from './components/ChannelPosts';

/** The posts of a channel as a screen of their own. */
export default class CommonBizListPage extends BasePage {
  private readonly params = getParams(this);

  render(): ReactNode {
    // A route without a keyword gives an empty string; null would pass through, since the default
    // replaces just undefined.
    const { pName, type, keyword = '' } = this.params;
    return (
      <ScreenFrame screen={this} bar={{ title: pName, barBGColor: '#F4F4F4', titleTextColor: 'black' }}>
        <ChannelPosts entry={this.params} type={type} keyword={keyword} navigation={this.props.navigation} />
      </ScreenFrame>
    );
  }
}
