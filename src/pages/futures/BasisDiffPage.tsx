/*
 * Puts the basis list under a title bar and passes this screen's navigation on to it, leaving all
 * else to `BasisQuoteListView`.
 */
import type { ReactNode } from 'react';

import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';

import { BasisQuoteListView } from './components/BasisQuoteListView';

/** The basis list as a screen of its own. */
export default class BasisDiffPage extends BasePage {
  render(): ReactNode {
    return (
      <ScreenFrame screen={this} bar={{ title: '基差' }}>
        <BasisQuoteListView navigation={this.props.navigation} />
      </ScreenFrame>
    );
  }
}
