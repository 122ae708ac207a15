/*
 * Draws a row with one or two tabs and a tip button between them. The chosen section is held by
 * the caller: a press only reports the section through onChoose, and the look changes when the new
 * value comes back as a prop.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

import { TipButton } from './TipButton';

type Section = 0 | 1;
type Props = { section: Section; hasComments: boolean; onChoose(section: Section): void; onTip(): void };

/** Leads from the factors of a forecast to the comments on the market, where there are any. */
export function SectionTabs({ section, hasComments, onChoose, onTip }: Props) {
  // Builds one tab. Where its own section equals the chosen one, the title turns bold and a line
  // of the given width appears, 60 for section 0 and 40 for section 1.
  const tab = (own: Section, title: string, lineWidth: number) => (
    <ZVTouchableOpacity
      accessibilityRole="tab"
      aria-selected={own === section}
      style={styles.tab}
      onPress={() => onChoose(own)}
    >
      <Text style={[styles.title, own === section && styles.chosen]}>{title}</Text>
      {own === section && <View style={[styles.line, { width: lineWidth }]} />}
    </ZVTouchableOpacity>
  );
  return (
    <View style={styles.tabs}>
      {tab(0, '本期影响因素', 60)}
      <TipButton label="因素说明" onPress={onTip} />
      {hasComments && tab(1, '行情评述', 40)}
    </View>
  );
}

/**
 * The line is placed absolutely, so it takes no room and the row keeps its height when the choice
 * moves.
 */
const styles = StyleSheet.create({
  tabs: { paddingHorizontal: 12, flexDirection: 'row', alignItems: 'center' },
  tab: { paddingVertical: 12, alignItems: 'center' },
  title: { fontSize: 15, color: '#222222' },
  chosen: { fontWeight: 'bold' },
  line: { position: 'absolute', bottom: 4, height: 3, borderRadius: 1.5, backgroundColor: '#3675fc' },
});
