/*
 * Serves as both the index of the component gallery and the page of a single section. Without a
 * title it lists the sections; a press opens this same page again with the title as parameter, and
 * that section's `View` is drawn instead.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { ZVNavigatorBar } from '@/components/bars/ZVNavigatorBar';
import { BasePage } from '@/components/screen/BasePage';
import { Text } from '@/components/text/Text';
import { ZVTouchableHighlight } from '@/components/touch/ZVTouchableHighlight';
import { getParams } from '@/services/links/navigation';

import { sections } from './sections';

/** Shows developers every piece of the kit; opened with `{title}` it shows that section alone. */
export default class GalleryPage extends BasePage {
  render() {
    const { title } = getParams(this);
    // Titles work as keys here and in the list, so they must be unique: `find` would only ever
    // reach the first of two. An unknown title falls back to the list, under a bar that shows that
    // title.
    const section = sections.find((item) => item.title === title);
    return (
      <View style={styles.page}>
        <ZVNavigatorBar title={title ?? '组件'} navigation={this.props.navigation} />
        {section ? <section.View /> : this.createList()}
      </View>
    );
  }

  private createList() {
    return (
      <ScrollView>
        {sections.map(({ title }) => (
          <ZVTouchableHighlight
            key={title}
            underlayColor="#f2f2f2"
            style={styles.row}
            onPress={() => this.navigateWithHorizontal('GalleryPage', { title })}
          >
            <Text style={styles.title}>{title}</Text>
          </ZVTouchableHighlight>
        ))}
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  row: {
    padding: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#d8d8d8',
  },
  title: { fontSize: 16, color: '#202020' },
});
