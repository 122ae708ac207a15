/*
 * Shows the adjustments behind one tap on the summary, grouped by province. Area, kind and section
 * come from the params and stay fixed, while the day starts from them and can be changed in the
 * head. Each choice of day empties the detail and queries again; the reply fills the counts, the
 * time of update and the provinces together.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { cellWidth } from '@/components/grid/cells';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { listOf } from '@/services/http/paging';
import { getCurrentDate } from '@/services/values/dates';
import { getParams } from '@/services/links/navigation';
import { adjustmentColor, PRICE_PALETTES } from '@/services/values/priceColors';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { adjustmentsOf, type ProvinceAdjustments, type SummaryDetail, TOMORROW } from './summary';
import { SummaryHead } from './SummaryHead';

const { red: RISE, green: CUT, gray: STEADY } = PRICE_PALETTES.mills;

type Params = { area?: string | null; dateTime?: string | null; type?: string | null; pid?: number | string };
type State = { day: string; detail: SummaryDetail | null };

/** The adjustments of one day by province: all of them, those of one area, or those of one kind. */
export default class SteelPriceSummaryDetailPage extends BasePage<ScreenProps, State> {
  /**
   * Stands before state, whose first day is read from it.
   */
  private readonly params: Params = getParams(this);

  /**
   * An empty or null date falls back to the current one, because || passes over both.
   */
  state: State = { day: this.params.dateTime || getCurrentDate(), detail: null };

  protected screenDidMount(): void {
    this.query(this.state.day);
  }

  /**
   * The detail is not cleared here, so the figures of the same day stay in view until the reply
   * replaces them.
   */
  protected userDidChange(shown: () => void): void {
    this.query(this.state.day, shown);
  }

  /**
   * A missing type is sent as an empty text, which is also what an area card passes. accepts keeps
   * null and non-objects out of state, where null means that nothing has arrived.
   */
  private query(dateTime: string, shown?: () => void): void {
    const { area, type, pid } = this.params;
    this.requests.load<SummaryDetail>(
      'index/priceSummaryDetail.do',
      { area, dateTime, type: type ?? '', pid },
      (detail) => this.setState({ detail }, shown),
      { accepts: (detail) => typeof detail === 'object' && detail !== null },
    );
  }

  /**
   * Unlike a change of user this empties the detail first, since the old figures belong to another
   * day. The new day is passed directly because state still holds the old one.
   */
  private readonly choose = (day: string): void => {
    this.setState({ day, detail: null });
    this.query(day);
  };

  /**
   * Before the reply an empty row of the same style holds the place, so the head does not jump by
   * that line.
   */
  private createCounts(): ReactNode {
    const { area, type } = this.params;
    const { detail } = this.state;
    // A zero would be taken for the day's count.
    if (!detail) return <View style={styles.counts} />;
    const { rise, down, stable, stop } = detail;
    // The marker is accepted in either param. The summary page passes it as the type.
    const isAhead = [area, type].includes(TOMORROW);
    // The last entry marks a count the user asked for, which is shown even at zero. With the type
    // 上涨, 0 rises and 5 cuts, both appear: 上涨0家 and 下跌5家. With no type the rises would be missing.
    // For tomorrow both directions count as asked, while steady and stopped mills need a count
    // above zero.
    const counts: [word: string, count: number | null | undefined, color: string, isAsked: boolean][] = [
      ['上涨', rise, RISE, isAhead || type === '上涨'],
      ['下跌', down, CUT, isAhead || type === '下跌'],
      ['持稳', stable, STEADY, false],
      ['停收', stop, STEADY, false],
    ];
    return (
      <View style={styles.counts}>
        {counts.map(
          ([word, count, color, isAsked]) =>
            (!!count || isAsked) && (
              <Text key={word} style={styles.word}>
                {word}
                <Text style={[styles.number, { color }]}>{`${count || 0}家`}</Text>
              </Text>
            ),
        )}
      </View>
    );
  }

  /**
   * An arrow function, so that map can take it unbound. All adjustments are listed here, without
   * the limit of the area card. They are keyed by position, since two of them may have the same
   * text.
   */
  private readonly createProvince = ({ province, factoryData }: ProvinceAdjustments): ReactNode => (
    <View key={province} testID="province-adjustments" style={styles.block}>
      <View style={styles.provinceLine}>
        <View style={styles.mark} />
        <Text style={styles.province}>{province}</Text>
      </View>
      <View style={styles.adjustments}>
        {adjustmentsOf(factoryData).map((adjustment, index) => (
          <PriceText
            key={index}
            oneLine
            style={[styles.adjustment, { width: cellWidth(globals.__ScreenWidth__ - 20, 2), color: adjustmentColor(adjustment) }]}
          >
            {adjustment}
          </PriceText>
        ))}
      </View>
    </View>
  );

  render(): ReactNode {
    // With no detail yet, the update time is undefined and the list of provinces empty. An empty
    // or null area gives the head its national title.
    const { day, detail } = this.state;
    return (
      <ScreenFrame
        screen={this}
        bar={{ title: '调价汇总', barBGColor: 'white' }}
        header={
          <SummaryHead title={this.params.area || '全国调价汇总'} updated={detail?.datetime} day={day} onDay={this.choose}>
            {this.createCounts()}
          </SummaryHead>
        }
        overlay={this.waterMark()}
      >
        <ScrollView>
          <View style={styles.band} />
          {listOf<ProvinceAdjustments>(detail?.factorySummaryDTOS).map(this.createProvince)}
        </ScrollView>
      </ScreenFrame>
    );
  }
}

/**
 * minHeight in counts keeps the line's place while it is empty.
 */
const styles = StyleSheet.create({
  counts: { minHeight: 20, marginTop: 12, flexDirection: 'row', flexWrap: 'wrap', gap: 20 },
  word: { fontSize: 14, color: '#333333' },
  number: { fontWeight: 'bold' },
  band: { height: 10, backgroundColor: '#f7f7f7' },
  block: { padding: 10, borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: '#d8d8d8' },
  provinceLine: { flexDirection: 'row', alignItems: 'center' },
  mark: { width: 3, height: 14, marginRight: 6, backgroundColor: 'black' },
  province: { fontSize: 15, fontWeight: 'bold', color: '#333333' },
  adjustments: { flexDirection: 'row', flexWrap: 'wrap' },
  adjustment: { paddingVertical: 6, fontSize: 14 },
});
