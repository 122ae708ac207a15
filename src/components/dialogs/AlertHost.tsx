/*
 * Keeps a queue of alert requests that arrive as events and shows the first of them. A request is
 * dropped when an equal plain alert or one from the same source is still queued. Buttons, the
 * backdrop and the back key all end in the host's close, which takes the request off the queue
 * before it runs the callback, so the next alert can appear.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { onBackKey } from '@/native/input/backKey';
import { ignoreHeldPress } from '@/native/input/heldPress';
import { ALERT_EVENT, type AlertRequest } from '@/services/alerts/AlertUtils';
import { events, LAYER_CHANGED } from '@/base/events';

import { dialogBox, DialogContent } from './DialogContent';

/** Two alerts that only tell the same thing, such as a failure that two places report. */
function saysTheSame(one: AlertRequest, other: AlertRequest): boolean {
  // Alerts with a callback never count as the same here, since dropping one would lose its
  // callback.
  const tells = ({ buttons, onDismiss }: AlertRequest) =>
    !onDismiss && buttons.length === 1 && !buttons[0].onPress;
  return tells(one) && tells(other) && one.title === other.title && one.message === other.message;
}

/**
 * Requests without a source don't match each other, or one would block all the rest.
 */
const sameSource = (one: AlertRequest, other: AlertRequest) =>
  one.source !== undefined && one.source === other.source;

/** Draws the app's alerts, one after another, over everything else. */
export function AlertHost() {
  const [queue, setQueue] = useState<readonly AlertRequest[]>([]);
  const [closed, setClosed] = useState(0);
  /** The queue as it is by now; it may not be drawn yet. */
  const latest = useRef(queue);
  const change = useCallback((next: readonly AlertRequest[]) => {
    // True only when the queue turns from empty to filled or back, not when one alert follows
    // another.
    const isLayerChange = !next.length !== !latest.current.length;
    latest.current = next;
    setQueue(next);
    if (isLayerChange) events.emit(LAYER_CHANGED);
  }, []);

  useEffect(
    () =>
      events.on(ALERT_EVENT, (request: AlertRequest) => {
        // Read from the ref because several requests can arrive before React draws again; the
        // state would still show the old queue.
        const rest = latest.current;
        if (rest.some((other) => saysTheSame(other, request) || sameSource(other, request))) return;
        if (!rest.length) ignoreHeldPress();
        change([...rest, request]);
      }),
    [change],
  );

  const request = queue[0];
  if (!request) return null;
  const close: BoxProps['close'] = (then) => {
    // A second press on an alert that is already closing finds it gone, so its callback can't run
    // twice.
    if (!latest.current.includes(request)) return;
    change(latest.current.filter((item) => item !== request));
    setClosed(closed + 1);
    then?.();
  };
  // The new key mounts a fresh box for the next alert, so nothing of the last one carries over.
  return <AlertBox key={closed} request={request} close={close} />;
}

type BoxProps = { request: AlertRequest; close(then: AlertRequest['onDismiss']): void };

function AlertBox({ request, close }: BoxProps) {
  const { onDismiss } = request;
  useEffect(
    () =>
      onBackKey(() => {
        // Without onDismiss the key does nothing to the alert, yet the handler still returns true.
        if (onDismiss) close(onDismiss);
        return true;
      }, 2),
    [onDismiss, close],
  );
  return (
    <View style={styles.cover} accessibilityViewIsModal role="alertdialog" aria-label={request.title}>
      <Pressable
        testID="alert-backdrop"
        accessible={false}
        style={StyleSheet.absoluteFill}
        onPress={onDismiss && (() => close(onDismiss))}
      />
      <View style={dialogBox}>
        <DialogContent
          title={request.title}
          message={request.message}
          buttons={request.buttons.map(({ text, onPress }) => ({ text, onPress: () => close(onPress) }))}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 1000,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.4)',
  },
});
