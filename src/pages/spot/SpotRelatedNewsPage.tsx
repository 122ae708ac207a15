import { createRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { type ListHandle, ListView } from '@/components/list/ListView';
import { Text } from '@/components/text/Text';
import { ZVTouchableHighlight } from '@/components/touch/ZVTouchableHighlight';
import { newTimeColor } from '@/services/CommonUtils';
import { getParams } from '@/services/tools/navigation';
import { BasePage } from '@/shell/BasePage';
import type { ScreenProps } from '@/shell/navigationTypes';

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
      <View style={styles.row}>
        <Text numberOfLines={1} style={[styles.text, styles.title]}>
          {row.title}
        </Text>
        <Text style={[styles.text, newTimeColor(row.time) && styles.today]}>{row.time}</Text>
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
        retriesFirstPage
        onFetch={this.requests.whole(ACTIONS[type ?? 'all'], { mvid })}
        renderItem={this.createRow}
      />
    );
  }
}

const styles = StyleSheet.create({
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 15 },
  text: { fontSize: 16, color: '#606060' },
  title: { flex: 1 },
  today: { color: 'red' },
});
