import type { ReactNode } from 'react';

import type { BannerAd } from '@/components/ads/AdBanner';
import { AdBannerPager } from '@/components/ads/AdBannerPager';
import { BizItemView } from '@/components/market/BizItemView';
import { listOf } from '@/services/http/paging';
import { getTimeColor2 } from '@/services/links/auctionTexts';
import { postOf, type QuanPostRow } from '@/services/market/quanPost';
import { globals } from '@/base/globals';

import { type OlderList, OlderListPage } from './OlderListPage';

const KINDS = {
  sell: { title: '供应', banner: 'IZelvoPurchaseSellAD' },
  buy: { title: '求购', banner: 'IZelvoPurchaseBuyAD' },
} as const;

/** What is offered or wanted on the older disposal board. */
export default class AuctionBizPage extends OlderListPage<QuanPostRow> {
  private readonly type = this.params.type === 'buy' ? 'buy' : 'sell';
  private readonly kind = KINDS[this.type];

  protected readonly list: OlderList = {
    title: this.params.title || this.kind.title,
    menus: ['disposal/getSpotType.do', { type: this.type }],
    rows: ['disposal/queryListSell.do', { type: this.type }],
    searchedAs: this.type,
  };

  protected renderBanner(): ReactNode {
    const { banner } = this.kind;
    const ads = listOf<BannerAd>(globals.adConfig?.[banner]?.[banner]);
    return ads.length > 0 && <AdBannerPager adData={ads} navigation={this.props.navigation} />;
  }

  private readonly toDetail = (row: QuanPostRow): void => {
    const post = postOf(row, this.type);
    if (post) this.navigateWithHorizontal('AuctionDetailPage', post);
  };

  protected renderRow(row: QuanPostRow): ReactNode {
    const timeColor = getTimeColor2(row.datetime);
    return <BizItemView row={row} isSale={this.type === 'sell'} timeColor={timeColor} onPress={this.toDetail} />;
  }
}
