/*
 * Shows the followed circles as tabs and lets the user change them in a panel that unfolds below.
 * Edits go to a working copy of the lists; the saved copy follows after the request has succeeded,
 * and closing by the back key or a tap beside the panel returns to it. Opening mounts the panel
 * before it moves, and closing removes it after the movement, so actions that depend on a closed
 * panel are passed along as a callback.
 */
import { useState } from 'react';
import { Animated, Easing, type LayoutChangeEvent, StyleSheet, View } from 'react-native';

import { TurningArrow } from '@/components/filters/TurningArrow';
import { TabStrip } from '@/components/tabs/TabStrip';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { userChanges } from '@/services/account/userChanges';
import { ToastUtils } from '@/services/alerts/ToastUtils';
import type { ScreenRequests } from '@/services/http/ScreenRequests';
import type { QuanCircle, QuanCircleLists } from '@/services/market/quanCircle';
import { globals } from '@/base/globals';

import { follow, idsOf, unfollow } from '../followedCircles';
import { CirclePanel } from './CirclePanel';

type Props = {
  /** Read when the bar is created; then it keeps lists of its own. */
  data: QuanCircleLists;
  /** Whose posts are shown. */
  shownID?: QuanCircle['quanID'];
  requests: ScreenRequests;
  /** Gets no circle when none is left on the bar. */
  selectItemAction(circle?: QuanCircle): void;
  /** Called with the lists once they are saved. */
  callback(lists: QuanCircleLists): void;
  /** Called at each tap on the arrow. */
  openPannel(): void;
};

/**
 * The spacer, the bar and the calculation of the panel's height share this value and must agree.
 */
const BAR_HEIGHT = 40;
/** What stays dark under the open panel. */
const ROOM_BELOW = 90;
/**
 * The slow one serves the arrow and a finished save; the fast one serves closings after which a
 * choice or the dropping of changes is still to come.
 */
const SLOW_MS = 200;
const FAST_MS = 50;

/** The followed circles as tabs. Its arrow opens a panel in which circles are chosen, followed and left. */
export function QuanNavScrollBar({ data, shownID, requests, selectItemAction, callback, openPannel }: Props) {
  // What dropped changes return to, and what the lists are compared with to see if there is
  // anything to send.
  const [saved, setSaved] = useState(data);
  const [lists, setLists] = useState(data);
  // Stays true until the closing movement has ended, as the panel must remain mounted to be seen
  // folding up.
  const [isOpen, setOpen] = useState(false);
  // Flips when a movement starts, so the arrow turns at once and a tap during the movement
  // reverses it.
  const [isUnfolded, setUnfolded] = useState(false);
  const [isEditing, setEditing] = useState(false);
  const [opening] = useState(() => new Animated.Value(0));
  const [height, setHeight] = useState(0);

  const { myQuan } = lists;
  // A circle that isn't on the bar gives -1, which becomes 0, so the first tab is marked.
  const marked = Math.max(0, myQuan.findIndex(({ quanID }) => quanID === shownID));

  // A new movement stops the running one, which then reports that it hasn't finished. Reopening
  // during a closing thus skips the step that would unmount the panel.
  const move = (toValue: number, duration: number, then?: () => void) => {
    setUnfolded(toValue > 0);
    // The panel's height can't be moved by the phone's own driver.
    Animated.timing(opening, { toValue, duration, easing: Easing.linear, useNativeDriver: false }).start(
      ({ finished }) => finished && then?.(),
    );
  };
  const open = () => {
    setOpen(true);
    move(1, SLOW_MS);
  };
  // The callback comes last, after the panel is gone and editing has ended.
  const close = (duration = SLOW_MS, then?: () => void) =>
    move(0, duration, () => {
      setOpen(false);
      setEditing(false);
      then?.();
    });
  // With the panel open, the choice waits for the end of the fast closing; a tab on the closed bar
  // takes effect at once.
  const select = (circle: QuanCircle) => {
    if (isOpen) close(FAST_MS, () => selectItemAction(circle));
    else selectItemAction(circle);
  };
  /** Whether changes stay or are dropped, the bar may then lack the circle whose posts are shown. */
  const leaveOnBar = (left: QuanCircleLists) => {
    setLists(left);
    // If circle 1 is shown and the bar is left with 2 and 3, circle 2 is selected. An empty bar
    // passes undefined.
    if (!left.myQuan.some(({ quanID }) => quanID === shownID)) selectItemAction(left.myQuan[0]);
  };
  const dropChanges = () => close(FAST_MS, () => leaveOnBar(saved));
  const pressArrow = () => {
    openPannel();
    // Folding by the arrow keeps the edited lists on the bar without saving them, unlike
    // dropChanges.
    if (isUnfolded) close(SLOW_MS, () => leaveOnBar(lists));
    else open();
  };

  // The last followed circle can't be left, so editing doesn't empty the bar.
  const pressFollowed = (circle: QuanCircle) => {
    if (!isEditing) select(circle);
    else if (myQuan.length === 1) ToastUtils.show('您最少要关注一个商圈');
    else setLists(unfollow(lists, circle));
  };
  const pressOther = (circle: QuanCircle) => {
    setLists(follow(lists, circle));
    setEditing(true);
  };
  const edit = () => {
    // The ids are compared in order: leaving circle 1 of 1,2 and following it again gives 2,1,
    // which counts as a change and is sent.
    if (!isEditing) setEditing(true);
    else if (idsOf(lists) === idsOf(saved)) setEditing(false);
    else {
      // Works with the lists as they were at the tap, the same ones whose ids are sent. Editing
      // goes on until this runs.
      const save = () => {
        setSaved(lists);
        callback(lists);
        close();
      };
      // After a login the account's own circles are shown; what a visitor chose must not replace them.
      requests.send('business/saveQuan.do', { quanIDS: idsOf(lists) }, save, { afterLogin: userChanges.tell });
    }
  };

  // Measures an unseen layer that fills the parent. At a height of 700 the panel gets 700 - 40 -
  // 90 = 570.
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height);
  return (
    <>
      <View style={styles.room} />
      <View pointerEvents="none" style={StyleSheet.absoluteFill} onLayout={measure} />
      <View pointerEvents="box-none" style={[styles.cover, isOpen && styles.open]}>
        <View style={[styles.bar, { backgroundColor: globals.__NAV_BAR_BG_COLOR__ }]}>
          <TabStrip selected={marked} style={styles.strip} contentStyle={styles.tabs}>
            {myQuan.map((circle, index) => (
              <ZVTouchableOpacity
                key={circle.quanID}
                role="tab"
                aria-selected={index === marked}
                style={[styles.tab, index === marked && styles.marked]}
                onPress={() => select(circle)}
              >
                <Text style={styles.caption}>{circle.name}</Text>
              </ZVTouchableOpacity>
            ))}
          </TabStrip>
          <ZVTouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="全部商圈"
            aria-expanded={isUnfolded}
            style={styles.arrow}
            onPress={pressArrow}
          >
            <TurningArrow open={isUnfolded} size={14} color="white" />
          </ZVTouchableOpacity>
        </View>
        {isOpen && (
          <CirclePanel
            opening={opening}
            height={height - BAR_HEIGHT - ROOM_BELOW}
            lists={lists}
            marked={marked}
            isEditing={isEditing}
            onEdit={edit}
            onPressFollowed={pressFollowed}
            onPressOther={pressOther}
            onClose={dropChanges}
          />
        )}
      </View>
    </>
  );
}

/**
 * The cover lies over the content, so the spacer holds the bar's place in the layout. Stretching
 * the cover to the bottom while open gives the backdrop its area.
 */
const styles = StyleSheet.create({
  room: { height: BAR_HEIGHT },
  cover: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 20 },
  open: { bottom: 0 },
  bar: { height: BAR_HEIGHT, paddingHorizontal: 5, flexDirection: 'row' },
  strip: { flex: 1 },
  tabs: { alignItems: 'center' },
  tab: { height: 28, paddingHorizontal: 12, justifyContent: 'center', borderRadius: 14 },
  marked: { backgroundColor: '#1F55CC' },
  caption: { fontSize: 14, color: 'white' },
  arrow: { width: 40, alignItems: 'center', justifyContent: 'center' },
});
