import type { ReactNode } from 'react';

import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { globals } from '@/base/globals';

/** Keeps the place of a screen that old links still name. */
export default class AuctionCompanyInfoPage extends BasePage {
  render(): ReactNode {
    return (
      <ScreenFrame screen={this} bar={{ title: '企业信息', barBGColor: globals.__AUCTION_NAV_NAR_BG_COLOR__ }}>
        <Text>123</Text>
      </ScreenFrame>
    );
  }
}
