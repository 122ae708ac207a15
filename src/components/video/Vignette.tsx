import { Image, type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = { source: ImageSourcePropType; style: StyleProp<ViewStyle> };

/** The shading over a video, on which white signs and words can be read. Taps go through it. */
export const Vignette = ({ source, style }: Props) => (
  <View pointerEvents="none" style={style}>
    <Image source={source} resizeMode="stretch" style={styles.picture} />
  </View>
);

const styles = StyleSheet.create({ picture: { width: '100%', height: '100%' } });
