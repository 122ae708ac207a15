import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { TagTxtView } from '@/components/text/TagTxtView';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

import { type CompanySummary, isInOrder } from './company';

type Props = {
  company: CompanySummary;
  nameSize?: number;
  onPress?(): void;
  /** Without it the pill is grey, and a tap on it is one on the card. */
  onMonitor?(): void;
};

const BLUE = '#0079FF';
const RED = '#FF0000';
const GREY = '#8C8D8E';

/** The white card that each company has in a list. */
export const CompanyFrame = ({ children, onPress }: { children: ReactNode; onPress?(): void }) => (
  <ZVTouchableOpacity testID="company" activeOpacity={onPress ? 0.7 : 1} style={styles.card} onPress={onPress}>
    {children}
  </ZVTouchableOpacity>
);

/** Who a company is, and whether the user monitors it. */
export function CompanyCard({ company, nameSize = 16, onPress, onMonitor }: Props) {
  const { name, province, city, openStatus } = company;
  const status = isInOrder(openStatus) ? { color: 'white', back: '#00CBAB' } : { color: RED, back: 'white', border: RED };
  return (
    <CompanyFrame onPress={onPress}>
      <View style={styles.facts}>
        <Text numberOfLines={onPress && 3} style={[styles.name, { fontSize: nameSize }]}>
          {name}
        </Text>
        <View style={styles.chips}>
          {!!province && !!city && <Chip text={`${province}-${city}`} color="white" back={BLUE} />}
          {!!openStatus && <Chip text={openStatus} {...status} />}
        </View>
      </View>
      <MonitorPill isMonitored={company.isSubscribe === true} onPress={onMonitor} />
    </CompanyFrame>
  );
}

type ChipProps = { text?: string | null; color: string; back: string; border?: string };

const Chip = ({ text, color, back, border = back }: ChipProps) => (
  <TagTxtView txt={text} color={color} borderColor={border} style={{ backgroundColor: back }} />
);

function MonitorPill({ isMonitored, onPress }: { isMonitored: boolean; onPress?(): void }) {
  const isFilled = isMonitored && onPress;
  const color = onPress ? BLUE : GREY;
  const look = [styles.pill, { borderColor: color, backgroundColor: isFilled ? BLUE : 'white' }];
  const text = <Text style={[styles.pillText, { color: isFilled ? 'white' : color }]}>{isFilled ? '已监控' : '+监控'}</Text>;
  if (!onPress) return <View style={look}>{text}</View>;
  return (
    <ZVTouchableOpacity accessibilityRole="button" hitSlop={8} style={look} onPress={onPress}>
      {text}
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: 90,
    marginTop: 10,
    marginHorizontal: 10,
    padding: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderRadius: 8,
    backgroundColor: 'white',
  },
  facts: { flex: 1, gap: 8 },
  name: { fontWeight: 'bold', color: 'black' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  pill: {
    minWidth: 70,
    minHeight: 30,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pillText: { fontSize: 14 },
});
