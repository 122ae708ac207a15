import { StyleSheet, View } from 'react-native';

import { ZVNavigatorBar } from '@/components/bars/ZVNavigatorBar';
import { BasePage } from '@/components/screen/BasePage';

/** A screen with nothing on it, for tests that need another one beside or beneath theirs. */
export default class BlankPage extends BasePage {
  render() {
    return (
      <View testID="blank-screen" style={styles.page}>
        <ZVNavigatorBar title="空白页" navigation={this.props.navigation} />
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'white' } });
