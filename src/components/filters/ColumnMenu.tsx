import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { colors } from '@/components/colors';
import { cellShare } from '@/components/grid/cells';
import { Icon } from '@/components/icons/Icon';
import { EmptyView } from '@/components/list/footers';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';

import { PanelCover } from './PanelCover';

export type MenuEntry<Value> = {
  text: string;
  /** What a choice of it reports. */
  value: Value;
  /** What the next column offers in place of a choice; with an empty list nothing comes of a tap. */
  entries?: readonly MenuEntry<Value>[];
};

export type ColumnMenuHandle = {
  showOrClose(): void;
  close(): void;
  /** Closes the menu and forgets what was chosen. */
  initializeState(): void;
};

type Props<Value> = {
  ref?: Ref<ColumnMenuHandle>;
  entries: readonly MenuEntry<Value>[];
  callback(value: Value): void;
  /** How many columns there can be; each takes its share, and the last one all that is left. */
  columns?: number;
  /** The first column's entry that is chosen at first. */
  initialIndex?: number;
  /** The size of the panel where it isn't that of its rows, such as a margin that keeps the backdrop in reach. */
  panelStyle?: StyleProp<ViewStyle>;
  /** Takes the place of a first column without entries. */
  emptyView?: ReactNode;
};

const EMPTY_HEIGHT = 200;

/** Puts a choice of everything in a group before its entries, unless the group brings its own. */
export function withWhole<Value>(text: string, value: Value, entries: readonly MenuEntry<Value>[]): readonly MenuEntry<Value>[] {
  return entries.length && entries[0].text !== text ? [{ text, value }, ...entries] : entries;
}

/**
 * A menu over the view that it stands in, in columns that each follow from the one before. While it is
 * closed it takes no room, and keeps what was chosen and how far its columns were scrolled.
 */
export function ColumnMenu<Value>({ ref, entries, callback, columns = 1, initialIndex = 0, panelStyle, emptyView }: Props<Value>) {
  const [isOpen, setOpen] = useState(false);
  const [path, setPath] = useState<readonly number[]>([initialIndex]);
  const offsets = useRef<number[]>([]);
  const close = () => setOpen(false);
  useImperativeHandle(ref, () => ({
    showOrClose: () => setOpen((wasOpen) => !wasOpen),
    close,
    initializeState: () => {
      close();
      setPath([initialIndex]);
      offsets.current = [];
    },
  }));
  if (!isOpen) return null;

  const choose = (level: number, index: number, entry: MenuEntry<Value>) => {
    setPath([...path.slice(0, level), index]);
    offsets.current.length = level + 1;
    if (entry.entries) return;
    close();
    callback(entry.value);
  };
  const lists = [entries];
  for (const index of path) {
    const next = lists.at(-1)?.[index]?.entries;
    if (!next?.length) break;
    lists.push(next);
  }
  return (
    <PanelCover top={0} dim={0.3} onClose={close}>
      <View testID="column-menu" style={[styles.panel, panelStyle]}>
        {lists.map((list, level) => (
          <View
            key={`${level} ${path.slice(0, level).join()}`}
            style={level < lists.length - 1 ? { width: cellShare(columns) } : styles.last}
          >
            <Column
              list={list}
              chosen={path[level]}
              isGround={columns > 1 && level === 0}
              hasMark={columns === 1}
              startOffset={() => offsets.current[level] ?? 0}
              onScroll={(offset) => (offsets.current[level] = offset)}
              onChoose={(index) => choose(level, index, list[index])}
            />
          </View>
        ))}
        {!entries.length && (emptyView ?? <EmptyView width={globals.__ScreenWidth__} height={EMPTY_HEIGHT} text="暂无数据" />)}
      </View>
    </PanelCover>
  );
}

type ColumnProps = {
  list: readonly { text: string }[];
  chosen?: number;
  /** The first of several columns is the ground that the others stand on. */
  isGround: boolean;
  /** A lone column marks its choice with a check. */
  hasMark: boolean;
  /** How far it was scrolled when it was last seen. */
  startOffset(): number;
  onScroll(offset: number): void;
  onChoose(index: number): void;
};

function Column({ list, chosen, isGround, hasMark, startOffset, onScroll, onChoose }: ColumnProps) {
  const scroller = useRef<ScrollView>(null);
  const looks = hasMark ? MARKED : BOLD;
  return (
    <ScrollView
      ref={scroller}
      style={isGround && styles.ground}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={50}
      keyboardShouldPersistTaps="handled"
      onLayout={() => scroller.current?.scrollTo({ y: startOffset(), animated: false })}
      onScroll={({ nativeEvent }) => onScroll(nativeEvent.contentOffset.y)}
    >
      {list.map(({ text }, index) => {
        const isChosen = index === chosen;
        return (
          <ZVTouchableOpacity
            key={index}
            accessibilityRole="button"
            aria-selected={isChosen}
            activeOpacity={0.7}
            style={[styles.row, isGround && isChosen && styles.chosenRow]}
            onPress={() => onChoose(index)}
          >
            <Text style={[styles.text, isChosen ? looks.chosen : looks.other]}>{text}</Text>
            {hasMark && isChosen && <Icon name="check" size={18} color={colors.alert} />}
          </ZVTouchableOpacity>
        );
      })}
    </ScrollView>
  );
}

const MARKED = StyleSheet.create({ chosen: { color: colors.alert }, other: { color: 'black' } });
const BOLD = StyleSheet.create({ chosen: { color: 'black', fontWeight: 'bold' }, other: { color: colors.softText } });

const styles = StyleSheet.create({
  panel: { flexShrink: 1, flexDirection: 'row', backgroundColor: colors.surface },
  last: { flex: 1 },
  ground: { backgroundColor: colors.page },
  row: { minHeight: 44, paddingHorizontal: 12, paddingVertical: 8, flexDirection: 'row', alignItems: 'center' },
  chosenRow: { backgroundColor: colors.surface },
  text: { flex: 1, fontSize: 16 },
});
