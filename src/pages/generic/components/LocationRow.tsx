/*
 * Draws one row for a position whose state the parent holds: the address once it is found,
 * otherwise the note for that state. A press on the text calls onPress in every state, so the
 * parent decides what it means. onLocate belongs to the button that appears with an address; while
 * locating, a spinner takes its place.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/icons/IconButton';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

export type LocationState = 'locating' | 'found' | 'failed';

type Props = {
  height: number;
  /**
   * One case more than LocationState: 'refused' stands for a missing permission and has a longer
   * note in smaller type.
   */
  state: LocationState | 'refused';
  address: string;
  onPress: () => void;
  onLocate: () => void;
};

/**
 * There is no entry for 'found', since the address is drawn then. Any further state needs its note
 * here, or the lookup by state no longer compiles.
 */
const NOTES = {
  refused: '无法获取位置权限，请前往设置里打开应用权限',
  locating: '正在定位中,请稍后...',
  failed: '无法获取位置信息,点击重试',
};

/** Shows where the phone is, or why that is not known. */
export function LocationRow({ height, state, address, onPress, onLocate }: Props) {
  // A square as wide as the row's least height, shared by button and spinner, so the text keeps
  // its width when one replaces the other.
  const side = { width: height, height };
  return (
    <View style={[styles.row, { minHeight: height }]}>
      <ZVTouchableOpacity
        testID="location-row"
        accessibilityRole="button"
        activeOpacity={0.7}
        style={styles.main}
        onPress={onPress}
      >
        {state === 'found' ? (
          <Text numberOfLines={1} style={styles.address}>
            {address}
          </Text>
        ) : (
          <Text style={[styles.note, state === 'refused' && styles.small]}>{NOTES[state]}</Text>
        )}
      </ZVTouchableOpacity>
      {state === 'found' && (
        <IconButton
          label="重新定位"
          name="locate"
          size={24}
          color="grey"
          activeOpacity={0.7}
          style={[styles.side, side]}
          onPress={onLocate}
        />
      )}
      {state === 'locating' && (
        <View style={[styles.side, side]}>
          <ActivityIndicator size="small" color="grey" />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: '#F0EFF0',
    backgroundColor: 'white',
  },
  main: { flex: 1, justifyContent: 'center', paddingLeft: 15 },
  address: { fontSize: 14, color: 'black' },
  note: { fontSize: 14, color: 'grey' },
  small: { fontSize: 12 },
  side: { alignItems: 'center', justifyContent: 'center' },
});
