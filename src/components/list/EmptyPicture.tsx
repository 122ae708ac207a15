import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';

type Props = { source: ImageSourcePropType; height: number };

/** Fills a list that has no rows. */
export function EmptyPicture({ source, height }: Props) {
  return (
    <View style={[styles.area, { height }]}>
      <Image source={source} style={styles.picture} />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
  picture: { width: 220, height: 190 },
});
