import { StyleSheet, View } from 'react-native';

export function ItemSeparatorView() {
  return <View style={styles.line} />;
}

const styles = StyleSheet.create({
  line: { height: StyleSheet.hairlineWidth, marginLeft: 20, backgroundColor: '#d8d8d8' },
});
