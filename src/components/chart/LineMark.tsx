import { StyleSheet, View } from 'react-native';

type Props = { color: string; isDashed?: boolean; /** The length of the whole line, or of each of two dashes. */ length: number; height: number };

/** A piece of a chart's line, beside the name of what it stands for. */
export function LineMark({ color, isDashed = false, length, height }: Props) {
  const piece = { width: length, height, backgroundColor: color };
  return (
    <View style={styles.row}>
      <View style={piece} />
      {isDashed && <View style={piece} />}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 4, marginRight: 6 } });
