import { createRef, type ReactNode } from 'react';
import { View } from 'react-native';

import { TitleTimeRow } from '@/components/feed/TitleTimeRow';
import { type ListHandle, ListView } from '@/components/list/ListView';
import { BasePage } from '@/components/screen/BasePage';
import { ZVTouchableHighlight } from '@/components/touch/ZVTouchableHighlight';
import { getParams } from '@/services/links/navigation';
import type { ScreenProps } from '@/base/navigationTypes';

import type { NewsType } from './market';

/** News about a market's prices. */
export type MarketNews = { id: number | string; title: string; time?: string | null };

type Props = ScreenProps & {
  /** The market. */
  mvid?: number | string;
  /** Whose adjustments are told; news of all kinds without it. */
  type?: NewsType;
};

const ACTIONS: Record<NewsType | 'all', string> = {
  all: 'news/queryNewsByQuote.do',
  steel: 'news/queryNewsBySteel.do',
  yard: 'news/queryNewsByYard.do',
};

/** The news of a market, which its screen shows among its tabs. */
export default class SpotRelatedNewsPage extends BasePage<Props> {
  private readonly list = createRef<ListHandle<MarketNews>>();

  reload(): void {
    this.list.current?.refresh();
  }

  private readonly createRow = (row: MarketNews): ReactNode => (
    <ZVTouchableHighlight
      testID="market-news"
      underlayColor="#d4d4d4"
      onPress={() => this.navigateWithHorizontal('NewsContentPage2', { data: row })}
    >
      <View>
        <TitleTimeRow title={row.title} time={row.time} fontSize={16} lines={2} />
      </View>
    </ZVTouchableHighlight>
  );

  render(): ReactNode {
    const { mvid, type }: Pick<Props, 'mvid' | 'type'> = { ...getParams(this), ...this.props };
    if (!mvid) return null;
    return (
      <ListView<MarketNews>
        ref={this.list}
        pagination={false}
        refreshable={Boolean(type)}
        onFetch={this.requests.whole(ACTIONS[type ?? 'all'], { mvid })}
        renderItem={this.createRow}
      />
    );
  }
}
