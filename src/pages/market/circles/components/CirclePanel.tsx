/*
 * Draws the unfolding panel with two groups of chips over a dark backdrop. It holds no state: the
 * lists, the mark, the editing mode and the animated value come from the owner, and taps go back
 * through callbacks. The one value from 0 to 1 drives both the panel's height and the backdrop's
 * opacity, so the two move in step. In QuanNavScrollBar the owner mounts it before the opening
 * starts and removes it after the closing has ended.
 */
import { Animated, ScrollView, StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Icon } from '@/components/icons/Icon';
import { useBackKey } from '@/components/screen/useBackKey';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import type { QuanCircle, QuanCircleLists } from '@/services/market/quanCircle';

type Props = {
  /** From 0, closed, to 1. */
  opening: Animated.Value;
  /** Of the open panel. */
  height: number;
  /**
   * The chips follow the order of these lists. The mark is an index into myQuan, so both must come
   * from the same state.
   */
  lists: QuanCircleLists;
  /** Which of the followed circles is shown. */
  marked: number;
  /**
   * Changes the look alone, that is the button's caption and the signs on the chips. The same
   * callbacks run in both modes, so the owner decides what a tap means.
   */
  isEditing: boolean;
  /**
   * Called for both captions of the button, to begin editing and to finish it.
   */
  onEdit(): void;
  /**
   * QuanNavScrollBar shows the circle on this tap, or takes it off the followed ones while
   * editing.
   */
  onPressFollowed(circle: QuanCircle): void;
  /**
   * In QuanNavScrollBar this follows the circle in either mode and also turns editing on, so that
   * the change can be finished with the button.
   */
  onPressOther(circle: QuanCircle): void;
  /** Called by a tap beside the panel and by the back key. */
  onClose(): void;
};

/** All circles, those that the user follows first. */
export function CirclePanel({ opening, height, lists, marked, isEditing, onClose, ...actions }: Props) {
  // Tied to the time the panel is mounted, so the owner has to unmount it to give the back key up
  // again.
  useBackKey(onClose);
  const { myQuan, otherQuan } = lists;
  // Halfway, at 0.5, the backdrop has an opacity of 0.15 and a panel of height 400 is 200 high.
  const opacity = opening.interpolate({ inputRange: [0, 1], outputRange: [0, 0.3] });
  // The backdrop comes first and fills the area, so the panel lies above it and a tap on the panel
  // doesn't close it. The backdrop's touchable keeps an activeOpacity of 1 to avoid a flash when
  // it is pressed.
  return (
    <View style={styles.area}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, { opacity }]}>
        <ZVTouchableOpacity accessibilityLabel="关闭商圈" activeOpacity={1} style={styles.fill} onPress={onClose} />
      </Animated.View>
      <Animated.View
        testID="circle-panel"
        style={[styles.panel, { height: opening.interpolate({ inputRange: [0, 1], outputRange: [0, height] }) }]}
      >
        <ScrollView>
          <View style={styles.header}>
            <Text style={styles.heading}>已关注</Text>
            <ZVTouchableOpacity
              accessibilityRole="button"
              hitSlop={8}
              style={[styles.edit, isEditing && styles.chosen]}
              onPress={actions.onEdit}
            >
              <Text style={[styles.editText, isEditing && styles.chosenText]}>{isEditing ? '完成' : '编辑'}</Text>
            </ZVTouchableOpacity>
          </View>
          <View style={styles.chips}>
            {myQuan.map((circle, index) => (
              <Chip
                key={circle.quanID}
                name={circle.name}
                isChosen={index === marked}
                sign={isEditing ? 'minus' : undefined}
                onPress={() => actions.onPressFollowed(circle)}
              />
            ))}
          </View>
          {otherQuan.length > 0 && (
            <>
              <View style={styles.header}>
                <Text style={styles.heading}>未关注</Text>
              </View>
              <View style={styles.chips}>
                {otherQuan.map((circle) => (
                  <Chip
                    key={circle.quanID}
                    name={circle.name}
                    sign={isEditing ? 'plus' : undefined}
                    onPress={() => actions.onPressOther(circle)}
                  />
                ))}
              </View>
            </>
          )}
        </ScrollView>
      </Animated.View>
    </View>
  );
}

/**
 * Circles that aren't followed come without isChosen, and outside editing no chip has a sign.
 */
type ChipProps = { name: string; isChosen?: boolean; sign?: 'minus' | 'plus'; onPress(): void };

/**
 * The sign is decoration within the touchable: a tap on it counts as a tap on the chip.
 */
const Chip = ({ name, isChosen, sign, onPress }: ChipProps) => (
  <ZVTouchableOpacity
    accessibilityRole="button"
    aria-selected={isChosen}
    style={[styles.chip, isChosen && styles.chosen]}
    onPress={onPress}
  >
    {sign && (
      <View style={[styles.sign, { backgroundColor: sign === 'minus' ? colors.alert : colors.accent }]}>
        <Icon name={sign} size={10} color="white" strokeWidth={4} />
      </View>
    )}
    <Text style={[styles.name, isChosen && styles.chosenText]}>{name}</Text>
  </ZVTouchableOpacity>
);

const ORANGE = '#F27B1A';

/**
 * The edit button has a transparent border from the start, so that being chosen recolours it
 * without shifting its text. The panel must hide its overflow, or the chips would show below its
 * edge while it is still low.
 */
const styles = StyleSheet.create({
  area: { flex: 1 },
  backdrop: { backgroundColor: 'black' },
  fill: { flex: 1 },
  panel: { overflow: 'hidden', backgroundColor: colors.surface },
  header: {
    minHeight: 40,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: colors.page,
  },
  heading: { fontSize: 14, color: colors.text },
  edit: { paddingHorizontal: 12, paddingVertical: 3, borderWidth: 1, borderColor: 'transparent', borderRadius: 13 },
  editText: { fontSize: 14, color: colors.softText },
  chips: { padding: 12, flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  chip: {
    minHeight: 34,
    paddingHorizontal: 14,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    borderRadius: 6,
    backgroundColor: colors.surface,
  },
  chosen: { borderColor: ORANGE, backgroundColor: '#FFF4EA' },
  chosenText: { color: ORANGE },
  name: { fontSize: 14, color: colors.softText },
  sign: { width: 16, height: 16, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
});
