import { Pressable, StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { OwnPicture } from '@/native/pictures/OwnPicture';

import { globals } from '@/base/globals';
import type { TabName } from '@/base/navigationTypes';
import { tabs } from '@/base/tabs';

type Props = { selected: TabName; onPress(name: TabName): void };

/** The bar with the five main tabs. It stands alone, so that it can be drawn before the navigator. */
export function TabBar({ selected, onPress }: Props) {
  const raised = !globals.__IS_ANDROID__ && globals.showExra;
  return (
    <View style={[styles.bar, { height: tabBarHeight() }]} accessibilityRole="tablist">
      {tabs.map(({ name, label, normalImage, selectedImage }) => {
        const focused = name === selected;
        return (
          <Pressable
            key={name}
            testID={`tab-${name}`}
            accessibilityRole="tab"
            accessibilityState={{ selected: focused }}
            aria-selected={focused}
            style={styles.tab}
            onPress={() => onPress(name)}
          >
            <View style={styles.icon}>
              <OwnPicture source={focused ? selectedImage : normalImage} size={20} />
            </View>
            <Text
              fixedSize
              style={[
                styles.label,
                { marginBottom: raised ? 20 : 5 },
                focused && { color: globals.__NAV_BAR_BG_COLOR__ },
              ]}
            >
              {label}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

export function tabBarHeight(): number {
  return !globals.__IS_ANDROID__ && globals.showExra ? 64 : 50;
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    backgroundColor: '#ffffff',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#dcdcdc',
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  icon: { marginBottom: 3 },
  label: { fontSize: 12, lineHeight: 16, color: '#979797' },
});
