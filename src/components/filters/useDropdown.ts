import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { FIRST, NONE, type Pair } from './entries';

export type DropdownEvents = {
  /** Called after every choice, also when it is the current one. */
  handler?: (column: number, pair: Pair) => void;
  menuOpen?: () => void;
  menuClose?: () => void;
  closeHandler?: () => void;
};

type State = {
  activityIndex: number;
  /** The group that the user looks into before choosing. */
  lookingInto: number;
  /** The choices by column; a column without one stands on its first entry. */
  pairs: Record<number, Pair>;
  /** How often something was chosen. */
  choices: number;
};

const CLOSED = { activityIndex: NONE, lookingInto: NONE };

/** The state of a drop-down menu: which column is open and what is chosen in each, at first `chosen`. */
export function useDropdown(events: DropdownEvents, chosen: readonly Pair[] = []) {
  const [state, draw] = useState<State>({ ...CLOSED, pairs: { ...chosen }, choices: 0 });
  // Hosts call several operations in a row, before the first of them is drawn.
  const latest = useRef(state);
  const change = (part: Partial<State>) => {
    latest.current = { ...latest.current, ...part };
    draw(latest.current);
  };

  const closeImmediately = () => {
    if (latest.current.activityIndex === NONE) return;
    change(CLOSED);
    events.menuClose?.();
    events.closeHandler?.();
  };
  const openOrClosePanel = (column: number) => {
    const wasOpen = latest.current.activityIndex === column;
    closeImmediately();
    if (wasOpen) return;
    Keyboard.dismiss();
    events.menuOpen?.();
    change({ activityIndex: column, lookingInto: NONE });
  };
  const setActivityIndex = (column: number, pair: Pair) => {
    const { pairs, choices } = latest.current;
    change({ activityIndex: column, pairs: { ...pairs, [column]: pair }, choices: choices + 1 });
    events.handler?.(column, pair);
    closeImmediately();
  };
  const resetSelectIndex = () => {
    closeImmediately();
    change({ pairs: {} });
  };
  const resetAllBut = (column: number) =>
    change({ pairs: { [column]: latest.current.pairs[column] ?? FIRST } });
  return {
    ...state,
    pairOf: (column: number): Pair => state.pairs[column] ?? FIRST,
    lookInto: (group: number) => change({ lookingInto: group }),
    closeImmediately,
    openOrClosePanel,
    setActivityIndex,
    resetSelectIndex,
    resetAllBut,
  };
}
