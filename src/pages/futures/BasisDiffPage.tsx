import type { ReactNode } from 'react';

import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { BasePage } from '@/base/BasePage';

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
