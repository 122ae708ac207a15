import { StyleSheet, View } from 'react-native';

import { WebFrame } from '@/components/web/WebFrame';

type Props = {
  url?: string | null;
  /** Told when a finger comes to rest on the map, and when it leaves. */
  onTouch(isTouched: boolean): void;
};

/** The web page with the map of a place. */
export function PlaceMap({ url, onTouch }: Props) {
  const leave = () => onTouch(false);
  if (!url) return null;
  return (
    <View
      testID="place-map"
      style={styles.map}
      onTouchStart={() => onTouch(true)}
      onTouchEnd={leave}
      onTouchCancel={leave}
    >
      <WebFrame source={{ uri: url }} />
    </View>
  );
}

const styles = StyleSheet.create({ map: { marginHorizontal: 15, aspectRatio: 4 / 3 } });
