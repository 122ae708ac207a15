import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';

import { Wheel } from './Wheel';
import { type ChoiceTree, levelsAt, turned } from './wheelPath';

type Props<Entry> = {
  data: readonly Entry[];
  /** The first choice, one index for each level; the first entries if not given. */
  indexArr?: readonly number[] | null;
  cancelAction?(): void;
  confirmAction(indexArr: number[]): void;
};

type TwoLevelEntry = { text: string; values?: readonly { text: string }[] | null };
type ThreeLevelEntry = {
  name: string;
  list?: readonly { name: string; list?: readonly { name: string }[] | null }[] | null;
};

const twoLevels: ChoiceTree = { depth: 2, nameOf: ({ text }) => text, entriesOf: ({ values }) => values };
const threeLevels: ChoiceTree = { depth: 3, nameOf: ({ name }) => name, entriesOf: ({ list }) => list };

/**
 * Wheels for one path through a tree, for a sheet that the caller opens anew each time and closes in
 * both callbacks.
 *
 *     <ModalBox open={isOpen} onClose={close} closedBy={['backKey', 'backdrop']}>
 *       <TwoLevelWheelPicker data={industries} indexArr={path} cancelAction={close} confirmAction={choose} />
 *     </ModalBox>
 */
export const TwoLevelWheelPicker = (props: Props<TwoLevelEntry>) => <WheelPicker tree={twoLevels} {...props} />;
export const ThreeLevelWheelPicker = (props: Props<ThreeLevelEntry>) => <WheelPicker tree={threeLevels} {...props} />;

function WheelPicker({ tree, data, indexArr, cancelAction, confirmAction }: Props<any> & { tree: ChoiceTree }) {
  const [path, setPath] = useState(() => Array.from({ length: tree.depth }, (_, level) => indexArr?.[level] ?? 0));
  const height = globals.__ScreenHeight__ * 0.3;
  return (
    <View testID="wheel-picker" style={styles.picker}>
      <View style={styles.head}>
        <HeadButton text="取消" color="black" onPress={cancelAction} />
        <HeadButton text="确定" color="red" onPress={() => confirmAction(path)} />
      </View>
      <View style={[styles.wheels, { height: height + 20 }]}>
        {levelsAt(tree, data, path).map((names, level) => (
          <Wheel
            // Another choice above makes another wheel, which begins at its top.
            key={[level, ...path.slice(0, level)].join()}
            label={`第${level + 1}级`}
            names={names}
            index={path[level]}
            height={height}
            onChange={(index) => setPath((current) => turned(current, level, index))}
          />
        ))}
      </View>
    </View>
  );
}

function HeadButton({ text, color, onPress }: { text: string; color: string; onPress?(): void }) {
  return (
    <ZVTouchableOpacity accessibilityRole="button" style={styles.button} onPress={onPress}>
      <Text fixedSize style={{ fontSize: 20, color }}>
        {text}
      </Text>
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  picker: { backgroundColor: 'white' },
  head: { flexDirection: 'row', justifyContent: 'space-between' },
  button: { paddingHorizontal: 20, paddingVertical: 12 },
  wheels: { flexDirection: 'row' },
});
