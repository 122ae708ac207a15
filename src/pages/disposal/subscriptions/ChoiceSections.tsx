/*
 * Shows three sections of choices as chips and reports every change as a whole new set of
 * `Choices`. The chosen entries belong to the caller; the only state kept here is whether the
 * industries are unfolded. A tap on a label or an industry goes through `withTurned` to
 * `onChange`. Areas are picked on a screen of their own, which answers through a callback, so
 * their chips here can't be turned.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TurningArrow } from '@/components/filters/TurningArrow';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { HttpUtils } from '@/services/http/HttpUtils';

import { CHIP_GAP, ChoiceChips, chipHeight } from './ChoiceChips';
import { type ChoiceEntry, withTurned } from './choices';

/** What can be chosen, or what is. */
export type Choices = { labels: readonly ChoiceEntry[]; industries: readonly ChoiceEntry[]; areas: readonly ChoiceEntry[] };

type Props = { offered: Choices; chosen: Choices; onChange(chosen: Choices): void };

/**
 * `arrow` and `onLink` have an effect only together with `link`; without it the head shows the
 * title alone.
 */
type SectionProps = { title: string; children: ReactNode; link?: string; arrow?: ReactNode; onLink?(): void };

const MARK = { size: 11, color: '#4294f7' };

export const Section = ({ title, children, link, arrow, onLink }: SectionProps) => (
  <View style={styles.section}>
    <View style={styles.head}>
      <Text style={styles.title}>{title}</Text>
      {link && (
        <ZVTouchableOpacity accessibilityRole="button" aria-label={title + link} hitSlop={12} style={styles.link} onPress={onLink}>
          <Text style={styles.linkText}>{link}</Text>
          {arrow}
        </ZVTouchableOpacity>
      )}
    </View>
    {children}
  </View>
);

/** What kind of lots, of which industries and from where a subscription brings. */
export function ChoiceSections({ offered, chosen, onChange }: Props) {
  // Folded, the industries get the height of two rows of chips and the gap between them: with
  // `globals.font` at 2 a chip is 42 high, which makes 2 * 42 + 10 = 94.
  const [isExpanded, setExpanded] = useState(false);
  // Replaces one list and spreads the other two unchanged, so `onChange` gets a complete set each
  // time.
  const turn = (kind: keyof Choices) => (entry: ChoiceEntry) => onChange({ ...chosen, [kind]: withTurned(chosen[kind], entry) });
  const chooseAreas = () =>
    HttpUtils.navigate('SubscribeAreaPage', {
      data: offered.areas,
      checkedArr: chosen.areas,
      // The list that comes back takes the place of the former areas; it is not merged with them.
      callback: (areas: ChoiceEntry[]) => onChange({ ...chosen, areas }),
    });
  return (
    <>
      <Section title="处置类型：">
        <ChoiceChips entries={offered.labels} chosen={chosen.labels} onTurn={turn('labels')} />
      </Section>
      <Section
        title="行业："
        link={isExpanded ? '收起' : '全部'}
        arrow={<TurningArrow open={isExpanded} {...MARK} />}
        onLink={() => setExpanded(!isExpanded)}
      >
        <View style={!isExpanded && [styles.collapsed, { maxHeight: 2 * chipHeight() + CHIP_GAP }]}>
          <ChoiceChips entries={offered.industries} chosen={chosen.industries} onTurn={turn('industries')} />
        </View>
      </Section>
      <Section title="地区：" link="全部" arrow={<Icon name="chevron-right" {...MARK} />} onLink={chooseAreas}>
        <ChoiceChips entries={chosen.areas} chosen={chosen.areas} />
      </Section>
    </>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: 20, paddingHorizontal: 8, gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: 16, fontWeight: '600', color: '#333333' },
  link: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  linkText: { fontSize: 15, color: '#4294f7' },
  collapsed: { overflow: 'hidden' },
});
