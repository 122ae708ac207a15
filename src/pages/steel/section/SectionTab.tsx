/*
 * Draws one tab as a query list whose rows are chosen, drawn and pressed as kindOf decides from
 * the tab's name. The list takes its rows through pick, and the header calls pick again to learn
 * whether there are any. Reports differ in three ways: they have an indicator table as header,
 * don't reload on the event, and get a call bar below.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { QueryList } from '@/components/list/QueryList';
import { useQuoteStars } from '@/components/quote/useQuoteStars';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { listOf } from '@/services/http/paging';
import type { PriceRow } from '@/services/quotes/quote';
import { __VERARODA_MODULES_RELOAD_PAGE__ } from '@/base/events';
import { globals } from '@/base/globals';

import { CallBar } from '../research/CallBar';
import { IndicatorTable } from '../research/IndicatorTable';
import { SectionAd } from './components/SectionAd';
import { isReport, kindOf, rowsOf, type SectionPlace, type TabContext } from './sectionKinds';

export type SectionTabProps = SectionPlace & {
  /** The action that lists what the section's tabs hold. */
  action: string;
  /** The tab's name, which the server knows it by; it also decides how the rows look. */
  type: string;
  /**
   * Null becomes undefined in the query for this and the next two, but an empty string is sent as
   * it is.
   */
  city?: string | null;
  keyword?: string | null;
  channel?: string | null;
};

/**
 * Both arrays stand outside the component so that reloadsOn gets the same reference on each
 * render.
 */
const RELOADING = [__VERARODA_MODULES_RELOAD_PAGE__];
const NONE: string[] = [];

/**
 * Handed over as a function, so the coordinates are read when it is called and not when the tab
 * renders.
 */
const position = () => ({ lng: globals.longitude ?? undefined, lat: globals.latitude ?? undefined });

/** What one tab of a section's page holds, whatever the section. */
export function SectionTab({ action, type, id, pid, city, keyword, channel }: SectionTabProps) {
  const stars = useQuoteStars<PriceRow>((row) => row.pid);
  const tab: TabContext = { id, pid, stars };
  // The rest in look is spread after separatorMarginLeft and before the other props, so a kind can
  // replace the margin of 10 but not the action, the query or the callbacks.
  const { head, accepts, renderRow, onPress, ...look } = kindOf(type, tab);
  const hasIndicators = isReport(type);
  // Rows go through listOf only where accepts has to filter them. Otherwise they leave as rowsOf
  // gave them, which is why renderHeader applies listOf again.
  const pick = (reply: unknown) => {
    const rows = rowsOf(reply, type, tab);
    return accepts ? listOf<any>(rows).filter(accepts) : rows;
  };

  const renderHeader = (reply: any): ReactNode => {
    if (hasIndicators) return <IndicatorTable data={reply?.price} pid={pid} />;
    // Counts accepted rows: if the reply has three and accepts turns all of them down, there is no
    // head.
    return listOf(pick(reply)).length > 0 && head;
  };
  return (
    <View style={styles.tab}>
      <SectionAd id={id} pid={pid} />
      <QueryList<any>
        separatorMarginLeft={10}
        {...look}
        action={action}
        query={{ id, pName: city ?? undefined, category: type, keyword: keyword ?? undefined, channel: channel ?? undefined }}
        surroundings={position}
        pick={pick}
        renderHeader={renderHeader}
        reloadsOn={hasIndicators ? NONE : RELOADING}
        renderItem={(row, index) => {
          const content = renderRow(row, tab, index);
          if (!onPress) return content;
          return (
            <ZVTouchableOpacity testID="section-row" activeOpacity={0.7} onPress={() => onPress(row, tab)}>
              {content}
            </ZVTouchableOpacity>
          );
        }}
      />
      {hasIndicators && <CallBar pid={pid} />}
    </View>
  );
}

const styles = StyleSheet.create({ tab: { flex: 1, backgroundColor: 'white' } });
