/*
 * Draws sample navigator bars and the whole icon set, and exports both as sections that pair a
 * title with a component taking no props. Neither component holds state: the bars come from fixed
 * props, the icons from the keys that glyphs has.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { ZVNavigatorBar } from '@/components/bars/ZVNavigatorBar';
import { cellShare } from '@/components/grid/cells';
import { type GlyphName, glyphs } from '@/components/icons/glyphs';
import { Icon } from '@/components/icons/Icon';
import { ShareButton } from '@/components/share/ShareButton';
import { Text } from '@/components/text/Text';

function NavigatorBars() {
  return (
    <ScrollView contentContainerStyle={styles.column}>
      <ZVNavigatorBar title="标题" rightItemTitle="保存" />
      <ZVNavigatorBar title="白色" barBGColor="white" showBarBorderBottomLine rightItemTitle="筛选" />
      <ZVNavigatorBar title="分享按钮" rightItemView={<ShareButton onPress={() => undefined} />} />
      <ZVNavigatorBar title="左侧文字" backButtonShow={false} leftItemTitle="取消" />
      <ZVNavigatorBar title="很长的标题也只占一行不会挤到两边的按钮上面去" rightItemTitle="分享" />
    </ScrollView>
  );
}

/**
 * Object.keys gives plain strings, so the cast restores GlyphName for Icon. A glyph added to the
 * table turns up here without an edit, labelled with its own key.
 */
function Icons() {
  return (
    <ScrollView contentContainerStyle={styles.grid}>
      {(Object.keys(glyphs) as GlyphName[]).map((name) => (
        <View key={name} style={styles.cell}>
          <Icon name={name} size={28} />
          <Text style={styles.name}>{name}</Text>
        </View>
      ))}
    </ScrollView>
  );
}

export const barSections = [
  { title: '导航栏', View: NavigatorBars },
  { title: '图标', View: Icons },
];

/**
 * The width from cellShare(4) is worked out once, when the module loads, not at each draw.
 */
const styles = StyleSheet.create({
  column: { gap: 12 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: cellShare(4), paddingVertical: 14, alignItems: 'center' },
  name: { marginTop: 6, fontSize: 11, color: '#808080' },
});
