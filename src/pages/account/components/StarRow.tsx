/*
 * Shows a label, a row of stars and the word for the rating. The rating is the owner's: a press
 * reports its number from 1 upwards, and the stars light up when it comes back as a prop.
 */
import { Image, StyleSheet, View } from 'react-native';

import lit from '@imgs/xing.png';
import unlit from '@imgs/xing2.png';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

/**
 * The length sets the number of stars, and the words serve as keys, so they must differ. A rating
 * is one above its index: 4 lights indexes 0 to 3 and shows WORDS[3].
 */
const WORDS = ['差', '较差', '一般', '较好', '非常好'];

/**
 * With stars null or 0, no star is lit and the word stays empty.
 */
type Props = { label: string; stars: number | null; onChange(stars: number): void };

/** Rates one thing with up to five stars. */
export function StarRow({ label, stars, onChange }: Props) {
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      {WORDS.map((word, index) => (
        <ZVTouchableOpacity
          key={word}
          accessibilityRole="button"
          accessibilityLabel={`${label}${index + 1}星`}
          activeOpacity={0.7}
          style={styles.star}
          onPress={() => onChange(index + 1)}
        >
          <Image source={index < (stars ?? 0) ? lit : unlit} style={styles.picture} />
        </ZVTouchableOpacity>
      ))}
      <Text style={styles.word}>{stars ? WORDS[stars - 1] : ''}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 12 },
  label: { flex: 1, fontSize: 14, color: '#555555' },
  star: { padding: 4 },
  picture: { width: 22, height: 22 },
  word: { minWidth: 48, marginLeft: 6, fontSize: 13, color: '#F5A623' },
});
