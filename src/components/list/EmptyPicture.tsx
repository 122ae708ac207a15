import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';

type Props = { source: ImageSourcePropType; height: number; text?: string };

/** Fills a list that has no rows. */
export function EmptyPicture({ source, height, text }: Props) {
  return (
    <View style={[styles.area, { height }]}>
      <Image source={source} style={styles.picture} />
      {text && <Text style={styles.text}>{text}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
  picture: { width: 220, height: 190 },
  text: { marginTop: -30, fontSize: 14, color: 'dimgray' },
});
