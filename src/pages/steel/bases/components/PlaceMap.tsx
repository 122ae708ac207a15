import { StyleSheet, View } from 'react-native';

import { WebFrame } from '@/components/web/WebFrame';

/** The web page with the map of a place. */
export function PlaceMap({ url }: { url?: string | null }) {
  if (!url) return null;
  return (
    <View testID="place-map" style={styles.map}>
      <WebFrame source={{ uri: url }} />
    </View>
  );
}

const styles = StyleSheet.create({ map: { marginHorizontal: 15, aspectRatio: 4 / 3 } });
