import { StyleSheet, View } from 'react-native';

import { TextTabs } from '@/components/tabs/TextTabs';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { statusBarSpace } from '@/services/device/device';
import { globals } from '@/base/globals';

type Props = {
  showData?: readonly { id: number | string; text: string }[];
  selectedID?: number | string;
  tabClickListener?(id: number | string, index: number): void;
  /** "更多" at the right end. */
  toMoreAction?(): void;
  /** Stands inside a page, on white and as high as its content. */
  isIndex?: boolean;
  /** The strip under the phone's status bar. */
  barBGColor?: string;
  /** White texts on the colour of that strip. */
  isDark?: boolean;
};

/** Channels to change between, in place of a title bar. */
export function VarNavigatorBar({ showData = [], selectedID, isIndex, barBGColor, isDark, ...actions }: Props) {
  const height = isIndex ? undefined : globals.__SYS_NAV_TITLE_BAR_HEIGHT__;
  const ground = isIndex ? '#ffffff' : '#F5F5F5';
  return (
    <View style={{ backgroundColor: isDark ? barBGColor : ground }}>
      {statusBarSpace() && (
        <View style={{ height: globals.__SYS_STATE_BAR_HEIGHT__, backgroundColor: barBGColor }} />
      )}
      <View style={[styles.row, { height }]}>
        <TextTabs
          labels={showData.map(({ text }) => text)}
          selectedIndex={showData.findIndex(({ id }) => id === selectedID)}
          onClick={(index) => actions.tabClickListener?.(showData[index].id, index)}
          look={isDark ? darkStyles : styles}
        />
        <ZVTouchableOpacity accessibilityRole="button" style={[styles.more, { height }]} onPress={actions.toMoreAction}>
          <Text style={[styles.moreText, isDark && styles.selected]}>更多</Text>
        </ZVTouchableOpacity>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: 10 },
  strip: { flex: 1 },
  tab: {
    marginVertical: 6,
    marginRight: 8,
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 5,
    borderWidth: 1,
    borderColor: 'transparent',
  },
  selectedTab: { borderColor: '#2780DA', backgroundColor: '#2780DA' },
  text: { fontSize: 14, color: '#454545' },
  selected: { color: 'white' },
  more: { width: 50, alignItems: 'center', justifyContent: 'center' },
  moreText: { fontSize: 14, fontWeight: 'bold', color: '#387BEA' },
});

const darkStyles = {
  ...styles,
  selectedTab: { ...styles.selectedTab, borderColor: '#1561B3' },
  text: { ...styles.text, ...styles.selected },
};
