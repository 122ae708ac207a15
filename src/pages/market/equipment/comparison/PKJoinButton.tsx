/*
 * Draws a small button that shows whether a machine is collected and switches that on a tap. It
 * keeps no state: its look follows the ids passed in, so the owner has to pass the new ones after
 * a change.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { FittedText } from '@/components/text/FittedText';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { joinPK } from '@/services/storage/storedLists';
import { hasNoteId } from '@/services/values/lists';

import { COMPARED, MOST_COMPARED } from './comparedProducts';

const JOIN = ['#FFB648', '#FF7A1F'] as const;
const LEAVE = ['#A9C6FF', '#7FA8FA'] as const;

type Props = {
  /** What is collected. */
  noteIds?: readonly number[] | null;
  id: number;
};

/** Takes a machine into the comparison, or out of it. */
export function PKJoinButton({ noteIds, id }: Props) {
  const isIn = hasNoteId(noteIds, id);
  const press = () => {
    // The limit holds back additions only; a collected machine can be taken out even when the list
    // is full. Without a list there is nothing to count, and the tap goes through.
    if (!isIn && noteIds && noteIds.length >= MOST_COMPARED) {
      AlertUtils.alertWithMsg(`最多添加${MOST_COMPARED}个`);
    } else {
      // The same call serves joining and leaving, and its result is not awaited.
      void joinPK(id, COMPARED);
    }
  };
  return (
    <ZVTouchableOpacity accessibilityRole="button" hitSlop={8} activeOpacity={0.7} onPress={press}>
      <LinearGradient colors={isIn ? LEAVE : JOIN} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.button}>
        <FittedText style={styles.text}>{isIn ? '取消PK' : '加入PK'}</FittedText>
      </LinearGradient>
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { minHeight: 30, paddingHorizontal: 12, borderRadius: 15, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 14, color: 'white' },
});
