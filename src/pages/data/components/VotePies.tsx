/*
 * Draws up to two vote topics as pies, each with its name and a legend. The votes of a topic pass
 * through itemsOf and voteWedges once, and both the pie and the legend read the resulting wedges,
 * so colours and percentages match. A tap reports the position of the topic, not its name.
 */
import { StyleSheet, View } from 'react-native';

import { Shape, Surface } from '@/components/chart/drawing';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

import { voteWedges } from '../dataHub';
import { itemsOf, type Votes } from '../votes';

type Props = { vote: Votes; onPress(topic: number): void };

const SIZE = 100;

/** How the first two topics are voted on, side by side. */
export function VotePies({ vote, onPress }: Props) {
  // Object.keys keeps text names in the order they were added, but puts names that are whole
  // numbers first; the index passed to onPress follows that order.
  return (
    <View style={styles.row}>
      {Object.keys(vote).slice(0, 2).map((topic, index) => {
        // Half of SIZE is the radius, so the disc just fills the surface. Votes of 1, 1 and 2 give
        // 25.0%, 25.0% and 50.0%; without votes the paths are empty and the legend shows 0.0%.
        const wedges = voteWedges(itemsOf(vote, topic), SIZE / 2);
        // Titles are the keys of shapes and legend entries, so they must differ within a topic.
        return (
          <ZVTouchableOpacity
            key={topic}
            testID="vote-pie"
            accessibilityRole="button"
            style={[styles.half, index > 0 && styles.divided]}
            onPress={() => onPress(index)}
          >
            <Surface width={SIZE} height={SIZE}>
              {wedges.map(({ title, d, color }) => (
                <Shape key={title} d={d} fill={color} />
              ))}
            </Surface>
            <Text style={styles.topic}>{topic}</Text>
            <View style={styles.legend}>
              {wedges.map(({ title, percent, color }) => (
                <View key={title} style={styles.entry}>
                  <View style={[styles.square, { backgroundColor: color }]} />
                  <Text style={styles.share}>{`${title}${percent}`}</Text>
                </View>
              ))}
            </View>
          </ZVTouchableOpacity>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: 10, backgroundColor: 'white' },
  half: { flex: 1, gap: 8, alignItems: 'center' },
  divided: { borderLeftWidth: StyleSheet.hairlineWidth, borderLeftColor: '#c9c9c9' },
  topic: { fontSize: 14, color: 'gray' },
  legend: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-around', gap: 6, paddingHorizontal: 6 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  square: { width: 12, height: 12 },
  share: { fontSize: 12, color: '#454545' },
});
