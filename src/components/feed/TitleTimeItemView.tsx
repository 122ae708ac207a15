import { StyleSheet, View } from 'react-native';

import { FeedText } from './FeedText';

type Props = { title?: string | null; time?: string | null; isRead?: boolean; selectable?: boolean };

/** A row of a whole title with its time under it. */
export function TitleTimeItemView(props: Props) {
  return (
    <View style={styles.row}>
      <FeedText {...props} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { padding: 10, flexDirection: 'row' } });
