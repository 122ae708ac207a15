/*
 * Draws a bar titled with the route's name and, in the space below it, the same name once more
 * through `UnbuiltView`. That view takes nothing but a name, so it can also fill a part of another
 * screen.
 */
import { StyleSheet, View } from 'react-native';

import { ZVNavigatorBar } from '@/components/bars/ZVNavigatorBar';
import { Text } from '@/components/text/Text';

import { BasePage } from '@/base/BasePage';
import { isTab } from '@/base/tabs';

/** Stands in for a screen that does not exist yet. */
export default class UnbuiltPage extends BasePage {
  /**
   * A tab shows the back button just when its parameters hold a `transition`; a route that is no
   * tab shows it in any case.
   */
  render() {
    return (
      <View testID="unbuilt-screen" style={styles.page}>
        <ZVNavigatorBar
          title={this.routeName}
          navigation={this.props.navigation}
          backButtonShow={!isTab(this.routeName) || this.props.navigation.state.params?.transition !== undefined}
        />
        <UnbuiltView name={this.routeName} />
      </View>
    );
  }
}

/** Stands in for a part of a screen. */
export function UnbuiltView({ name }: { name: string }) {
  return (
    <View style={styles.body}>
      <Text style={styles.text}>{name}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  body: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 16, color: '#979797' },
});
