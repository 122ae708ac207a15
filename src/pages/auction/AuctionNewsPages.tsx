import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { getParams } from '@/services/links/navigation';

import { SearchResultListView } from './components/SearchResultListView';

const PAGE_SIZE = 100;

/** One section of the disposal board. */
export default class AuctionNewsPages extends BasePage {
  private readonly type: string = getParams(this).type ?? '';
  /** What the entry was called that led here; ads lead here without a name. */
  private readonly title: string = getParams(this).title || this.type;

  private readonly toSearch = (): void => this.navigateWithoutAnimation('AssetSearchPages', { type: this.type });

  render() {
    return (
      <ScreenFrame
        screen={this}
        bar={{ title: this.title, barBGColor: 'white', rightItemTitle: '搜索', rightItemFunc: this.toSearch }}
      >
        <SearchResultListView
          navigation={this.props.navigation}
          type={this.type}
          menusOf={this.title}
          pageSize={PAGE_SIZE}
        />
      </ScreenFrame>
    );
  }
}
