/*
 * Loads the forecast of one price and lays it out as chart, table and a section of factors or
 * market comments. A choice in the toggle goes through getData, which sets the frequency and
 * requests a new forecast; the accepted reply lands in state and render hands it to
 * createForecast. The role from the props decides whether the chart is drawn or a picture with a
 * purchase button takes its place. Both tips share one state field, so at most one is open.
 */
import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';

import closed from '@imgs/vip/forecast_closed.png';
import { RequestCover } from '@/components/screen/RequestCover';
import { TabModuleBase, type TabModuleState } from '@/components/tabs/TabModuleBase';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { offerToKnown } from '@/services/account/offerToKnown';
import { htmlText } from '@/services/html/htmlText';
import { HttpUtils } from '@/services/http/HttpUtils';
import { listOf } from '@/services/http/paging';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import {
  type ForecastInfo,
  type ForecastPoint,
  type ForecastTarget,
  type Frequency,
  isAhead,
  pointsOf,
  seesForecasts,
} from './forecast';
import { ForecastChart, ForecastLegend } from './ForecastChart';
import { ForecastFactors } from './ForecastFactors';
import { ForecastTable } from './ForecastTable';
import { FrequencyToggle } from './FrequencyToggle';
import { SectionTabs } from './SectionTabs';
import { TipButton } from './TipButton';
import { FactorTip, TargetTip } from './tips';

type Props = ScreenProps & { showData: ForecastTarget; role?: number | null };

type State = TabModuleState & {
  /**
   * The frequency last asked for; until its reply arrives, forecast may still hold the values of
   * the other one.
   */
  frequency: Frequency;
  /** The factors, or the comments on the market. */
  section: 0 | 1;
  /**
   * Null until the first accepted reply, and not cleared when another load starts.
   */
  forecast: ForecastInfo | null;
  tip: 'target' | 'factors' | null;
};

/** The forecast of one price, by week or by month, and what it rests on. */
export class PriceForcastModelView extends TabModuleBase<Props, State> {
  protected readonly moduleName = 'PriceForcastModelView';
  /** Loads when it is created and on a change of the frequency only. */
  protected isLoaded = true;
  state: State = { frequency: 'week', section: 0, forecast: null, tip: null };

  protected moduleDidMount(): void {
    this.getData('week');
  }

  /**
   * Goes back to the factors, since the next forecast may come without comments. The frequency is
   * passed on as an argument because setState may not have updated the state yet when load runs.
   */
  private readonly getData = (frequency: Frequency): void => {
    this.setState({ frequency, section: 0 });
    this.load(frequency);
  };

  /** Its values are closed to those without the right. */
  protected userDidChange(shown: () => void): void {
    // Repeats the request for the current frequency and leaves the section as it is.
    this.load(this.state.frequency, shown);
  }

  private load(frequency: Frequency, shown?: () => void): void {
    const fields = { targetId: this.props.showData.id, frequency };
    // createForecast reads frequencyResult without a check, so a reply that lacks it must be
    // refused here. When given, shown runs after the new forecast has been rendered.
    this.requests.load<ForecastInfo>('priceModel/info.do', fields, (forecast) => this.setState({ forecast }, shown), {
      accepts: (reply) => Boolean(reply?.frequencyResult),
    });
  }

  private createChart(points: readonly ForecastPoint[], unit: string): ReactNode {
    if (seesForecasts(this.props.role)) return <ForecastChart points={points} unit={unit} />;
    // The button has no look of its own and must match the one in the picture. On a screen 400
    // wide it starts at 60 and is 280 wide, which leaves 60 on the right.
    const width = globals.__ScreenWidth__;
    return (
      <View>
        <Image source={closed} resizeMode="stretch" style={{ width, height: CLOSED_HEIGHT }} />
        <ZVTouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="立即购买"
          style={[styles.buy, { left: width * 0.15, width: width * 0.7 }]}
          onPress={() => void offerToKnown(() => HttpUtils.navigate('PriceForcastPurchasePage'))}
        />
      </View>
    );
  }

  /**
   * What is left in forecast after the destructuring goes on to ForecastFactors, which takes
   * divisor and factor from it.
   */
  private createForecast({ frequencyResult, modelInfo, advance, ...forecast }: ForecastInfo): ReactNode {
    const { section } = this.state;
    const points = pointsOf(frequencyResult.dataList);
    // The period is read from the first and last of these, so the points have to be in order of
    // time. The table gets only these, while the chart gets all points.
    const ahead = points.filter(isAhead);
    // Only the first item names the price and its unit. With no items the name stays blank and the
    // unit is an empty string.
    const [target] = listOf<ForecastInfo['frequencyResult']['items'][number]>(frequencyResult.items);
    // Without comments the factors are shown even if section is still 1, as can happen after a
    // reload by userDidChange.
    const comments = advance?.predictDes;
    return (
      <ScrollView>
        <View style={styles.target}>
          <Text style={styles.targetName}>{target?.targetNameAll}</Text>
          <TipButton label="数据说明" onPress={() => this.setState({ tip: 'target' })} />
        </View>
        {ahead.length > 0 && (
          <Text style={styles.period}>{`预测周期:${ahead[0].dataMonth}至${ahead.at(-1)!.dataMonth}`}</Text>
        )}
        {this.createChart(points, target?.unit ?? '')}
        <ForecastLegend />
        <ForecastTable points={ahead} />
        <Text style={styles.disclaimer}>
          {`温馨提示：测试数据是根据${modelInfo?.agriName ?? ''}计算生成的，存在一定的估算误差，仅供会员参考，不作为任何交易依据。`}
        </Text>
        <View style={styles.gap} />
        <SectionTabs
          section={section}
          hasComments={Boolean(comments)}
          onChoose={(chosen) => this.setState({ section: chosen })}
          onTip={() => this.setState({ tip: 'factors' })}
        />
        {section === 1 && comments ? (
          <Text style={styles.comments}>{htmlText(comments)}</Text>
        ) : (
          <ForecastFactors {...forecast} />
        )}
      </ScrollView>
    );
  }

  /**
   * Before the first reply the cover has null as its content, and the target tip gets no info.
   */
  render(): ReactNode {
    const { frequency, forecast, tip } = this.state;
    const closeTip = () => this.setState({ tip: null });
    return (
      <View style={styles.page}>
        <FrequencyToggle frequency={frequency} onChoose={this.getData} />
        <RequestCover requests={this.requests}>{forecast && this.createForecast(forecast)}</RequestCover>
        <TargetTip open={tip === 'target'} info={forecast?.info} onClose={closeTip} />
        <FactorTip open={tip === 'factors'} onClose={closeTip} />
      </View>
    );
  }
}

/**
 * Has to stand above the styles, which use it as soon as the module runs; the class reads it only
 * when rendering. The button over the picture is 0.3 of it, that is 54 high.
 */
const CLOSED_HEIGHT = 180;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  target: { paddingHorizontal: 12, flexDirection: 'row', alignItems: 'center' },
  targetName: { flexShrink: 1, fontSize: 14, fontWeight: '600', color: '#222222' },
  period: { paddingHorizontal: 12, paddingBottom: 8, fontSize: 13, color: '#8e8e8f' },
  /** Over the button that is part of the picture. */
  buy: { position: 'absolute', bottom: 50, height: CLOSED_HEIGHT * 0.3 },
  disclaimer: { padding: 12, fontSize: 13, lineHeight: 19, color: 'gray' },
  gap: { height: 10, backgroundColor: '#f4f4f4' },
  comments: { padding: 12, fontSize: 15, lineHeight: 22, color: '#333333' },
});
