/*
 * Shows the country's counts for one day, an announcement for tomorrow if there is one, and a card
 * for every area. The day in state drives query, whose reply fills both the summary and the user's
 * right to the details. Choosing a day or a change of user starts another query. Every tap on the
 * head, a count, tomorrow or an area ends in open, which checks that right before it navigates
 * with the area, day and kind that the details page asks the server for.
 */
import dayjs from 'dayjs';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { listOf } from '@/services/http/paging';
import { whenAllowed } from '@/services/account/whenAllowed';
import { SCRAP_STEEL } from '@/services/quotes/sections';
import { getCurrentDate } from '@/services/values/dates';
import { getParams } from '@/services/links/navigation';
import { PRICE_PALETTES } from '@/services/values/priceColors';
import type { ScreenProps } from '@/base/navigationTypes';

import { AreaCard } from './AreaCard';
import { type AreaSummary, type DaySummary, TOMORROW } from './summary';
import { SummaryHead } from './SummaryHead';

const { red: RISE, green: CUT, gray: STEADY } = PRICE_PALETTES.mills;
/**
 * The word is both the label and the type sent to the details page, which compares it literally;
 * change it in both places or not at all. The second entry names the field of the summary that
 * holds the count.
 */
const COUNTS = [
  ['上涨', 'rise', RISE],
  ['下跌', 'down', CUT],
  ['持稳', 'stable', STEADY],
  ['停收', 'stop', STEADY],
] as const;

type State = {
  day: string;
  /** Nothing until the figures of that day have arrived. */
  summary: DaySummary | null;
  /** Whether the user may open the details; nothing until the server has said so. */
  role: boolean | null;
};

/** What the mills of the whole country did with their prices on one day. */
export default class SteelAdjustPriceSummary extends BasePage<ScreenProps, State> {
  private readonly pid: number | string | undefined = getParams(this).pid;

  /**
   * The date that counted as today when it was last checked. It stands before state, which starts
   * from it.
   */
  private today = getCurrentDate();

  state: State = { day: this.today, summary: null, role: null };

  protected screenDidMount(): void {
    this.query(this.state.day);
  }

  /** Who has logged in or bought a membership may open the details at once. */
  protected userDidChange(shown: () => void): void {
    // Taken before anything changes: whether there were figures decides below if the reload is
    // quiet.
    const { day, summary } = this.state;
    // Example: the screen was opened on Monday and still shows Monday when the user changes on
    // Tuesday. Then day equals the old today but not the new one, and the screen moves on to
    // Tuesday. Had the user picked Sunday, it would stay on Sunday.
    const today = getCurrentDate();
    // Whoever looked at today's figures does so on the next morning, too.
    const isOver = day === this.today && day !== today;
    // Comes after isOver, which still needs the old value.
    this.today = today;
    // Clears Monday's figures so that they do not stand under Tuesday's date while the request
    // runs.
    if (isOver) this.setState({ day: today, summary: null });
    // Uses the local date, because this.state.day may not have changed yet right after setState.
    // shown runs once the reply is in state.
    this.query(isOver ? today : day, Boolean(summary), shown);
  }

  /**
   * accepts turns away null and anything that is not an object, so the callback can read
   * summary.role without a check; null needs its own test because its typeof is 'object'. A reply
   * without a role counts as no right, which is different from the null that stands for not yet
   * known.
   */
  private query(dateTime: string, isQuiet = false, shown?: () => void): void {
    this.requests.load<DaySummary>(
      'index/priceSummaryByDuvavav2.do',
      { dateTime, pid: this.pid },
      (summary) => this.setState({ summary, role: Boolean(summary.role) }, shown),
      { isQuiet, accepts: (summary) => typeof summary === 'object' && summary !== null },
    );
  }

  /**
   * The day is passed on directly, since state is not yet updated here. role is left as it was, so
   * details can be opened while the new figures load.
   */
  private readonly choose = (day: string): void => {
    this.setState({ day, summary: null });
    this.query(day);
  };

  /**
   * The head gives no arguments and asks for everything; a count gives an empty area and its word,
   * an area card its name and an empty type, and tomorrow a null area with TOMORROW.
   */
  private open(area?: string | null, type?: string): void {
    const { role } = this.state;
    // A member on a slow line is not to be offered a membership.
    if (role === null) return;
    whenAllowed({ right: role, offer: { reason: 'membersOnly', channel: SCRAP_STEEL } }, () => {
      // Tomorrow follows the real date, not the day chosen on the screen, and dayjs carries the
      // step over the end of a month: the 31st leads to the 1st.
      const dateTime = type === TOMORROW ? dayjs(getCurrentDate()).add(1, 'day').format('YYYY-MM-DD') : this.state.day;
      this.navigateWithHorizontal('SteelPriceSummaryDetailPage', { area, dateTime, type, pid: this.pid });
    });
  }

  /**
   * The counts are touchables within a touchable. The innermost one answers the tap, so a count
   * opens its own kind and the rest of the head opens everything. Until the figures arrive the
   * number is left blank, whereas a real 0 is printed.
   */
  private createHead(): ReactNode {
    const { day, summary } = this.state;
    return (
      <ZVTouchableOpacity testID="national-summary" activeOpacity={0.9} style={styles.head} onPress={() => this.open()}>
        <SummaryHead title="全国调价汇总" updated={summary?.datetime} day={day} onDay={this.choose}>
          <View style={styles.counts}>
            {COUNTS.map(([word, field, color]) => (
              <ZVTouchableOpacity
                key={word}
                accessibilityRole="button"
                hitSlop={8}
                style={styles.count}
                onPress={() => this.open('', word)}
              >
                <Text style={styles.word}>
                  {word}
                  <Text style={[styles.number, { color }]}>{`${summary?.[field] ?? ''}家`}</Text>
                </Text>
              </ZVTouchableOpacity>
            ))}
          </View>
          <Text style={styles.all}>{'查看全国调价>'}</Text>
        </SummaryHead>
      </ZVTouchableOpacity>
    );
  }

  /**
   * A kind with a count of zero or none is left out: 3 rises and 0 cuts show one text. The
   * explicit null matters, as a bare 0 outside a Text is an error in React Native.
   */
  private createTomorrow({ rise, down }: NonNullable<DaySummary['nextFactorySummary']>): ReactNode {
    return (
      <ZVTouchableOpacity
        testID="tomorrow"
        activeOpacity={0.9}
        style={styles.tomorrow}
        onPress={() => this.open(null, TOMORROW)}
      >
        <View style={styles.tomorrowHead}>
          <Text style={styles.tomorrowTitle}>{TOMORROW}</Text>
          <Text style={styles.white}>{'查看全部>'}</Text>
        </View>
        <LinearGradient colors={['#CBE0FF', '#FFFFFF']} style={styles.tomorrowBody}>
          {rise ? <Text style={[styles.announced, { color: RISE }]}>{`上涨${rise}家`}</Text> : null}
          {down ? <Text style={[styles.announced, { color: CUT }]}>{`下跌${down}家`}</Text> : null}
        </LinearGradient>
      </ZVTouchableOpacity>
    );
  }

  render(): ReactNode {
    // A null summary leaves out tomorrow and gives listOf nothing, so the page below the head is
    // empty while a day loads.
    const { summary } = this.state;
    return (
      <ScreenFrame
        screen={this}
        bar={{ title: '调价汇总', barBGColor: 'white' }}
        header={this.createHead()}
        style={styles.page}
      >
        <ScrollView contentContainerStyle={styles.content}>
          {summary?.nextFactorySummary && this.createTomorrow(summary.nextFactorySummary)}
          <View style={styles.areas}>
            {listOf<AreaSummary>(summary?.list).map((area) => (
              <AreaCard key={area.area} data={area} onPress={() => this.open(area.area, '')} />
            ))}
          </View>
        </ScrollView>
      </ScreenFrame>
    );
  }
}

/**
 * Two area cards share a row. Their width is reckoned in AreaCard from the screen less 50, while
 * the padding of content takes 30, which leaves room between them; a change to one affects the
 * other.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: '#F7F7F7' },
  head: { marginHorizontal: 15, marginVertical: 10 },
  counts: { marginTop: 14, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 6 },
  count: { minHeight: 28, justifyContent: 'center' },
  word: { fontSize: 14, color: '#333333' },
  number: { fontWeight: 'bold', textDecorationLine: 'underline' },
  all: { marginTop: 8, fontSize: 13, textAlign: 'center', color: '#1575FD' },
  content: { paddingHorizontal: 15, paddingBottom: 30 },
  tomorrow: { marginBottom: 15, borderRadius: 10, overflow: 'hidden' },
  tomorrowHead: {
    paddingVertical: 8,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: '#1575FD',
  },
  tomorrowTitle: { fontSize: 16, fontWeight: 'bold', color: 'white' },
  white: { fontSize: 13, color: 'white' },
  tomorrowBody: { minHeight: 44, padding: 12, flexDirection: 'row', gap: 30 },
  announced: { fontSize: 15, fontWeight: 'bold' },
  areas: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 15, justifyContent: 'space-between' },
});
