import { StyleSheet, View } from 'react-native';

import { SearchPill } from '@/components/bars/SearchPill';

/** What was searched for, in the title of its results; a tap leads back to the search. */
export function SearchTitle({ text, onPress }: { text: string; onPress(): void }) {
  return (
    <View style={styles.title}>
      <SearchPill testID="searched-text" text={text} onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({ title: { alignSelf: 'stretch', flexDirection: 'row', paddingRight: 15 } });
