import { useCallback, useEffect, useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { onBackKey } from '@/native/backKey';
import { ignoreHeldPress } from '@/native/heldPress';
import { ALERT_EVENT, type AlertRequest } from '@/services/alerts/AlertUtils';
import { events } from '@/base/events';

/** Two alerts that only tell the same thing, such as a failure that two places report. */
function saysTheSame(one: AlertRequest, other: AlertRequest): boolean {
  const tells = ({ buttons, onDismiss }: AlertRequest) =>
    !onDismiss && buttons.length === 1 && !buttons[0].onPress;
  return tells(one) && tells(other) && one.title === other.title && one.message === other.message;
}

const sameSource = (one: AlertRequest, other: AlertRequest) =>
  one.source !== undefined && one.source === other.source;

/** Draws the app's alerts, one after another, over everything else. */
export function AlertHost() {
  const [queue, setQueue] = useState<readonly AlertRequest[]>([]);
  const [closed, setClosed] = useState(0);
  /** The queue as it is by now; it may not be drawn yet. */
  const latest = useRef(queue);
  const change = useCallback((next: readonly AlertRequest[]) => {
    latest.current = next;
    setQueue(next);
  }, []);

  useEffect(
    () =>
      events.on(ALERT_EVENT, (request: AlertRequest) => {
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
    if (!latest.current.includes(request)) return;
    change(latest.current.filter((item) => item !== request));
    setClosed(closed + 1);
    then?.();
  };
  return <AlertBox key={closed} request={request} close={close} />;
}

type BoxProps = { request: AlertRequest; close(then: AlertRequest['onDismiss']): void };

function AlertBox({ request, close }: BoxProps) {
  const { onDismiss } = request;
  useEffect(
    () =>
      onBackKey(() => {
        if (onDismiss) close(onDismiss);
        return true;
      }),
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
      <View style={styles.box}>
        <Text style={styles.title}>{request.title}</Text>
        <ScrollView style={styles.messageArea}>
          <Text style={styles.message}>{request.message}</Text>
        </ScrollView>
        <View style={styles.buttons}>
          {request.buttons.map(({ text, onPress }, index) => (
            <Pressable
              key={index}
              accessibilityRole="button"
              style={({ pressed }) => [
                styles.button,
                index > 0 && styles.next,
                pressed && styles.pressed,
              ]}
              onPress={() => close(onPress)}
            >
              <Text style={styles.buttonText}>{text}</Text>
            </Pressable>
          ))}
        </View>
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
  box: { width: 280, maxHeight: '80%', borderRadius: 12, backgroundColor: 'white', overflow: 'hidden' },
  title: { marginTop: 18, marginHorizontal: 18, textAlign: 'center', fontSize: 17, fontWeight: '600', color: '#202020' },
  messageArea: { flexGrow: 0, marginTop: 8, marginBottom: 18, paddingHorizontal: 18 },
  message: { textAlign: 'center', fontSize: 14, lineHeight: 20, color: '#454545' },
  buttons: {
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#d8d8d8',
  },
  button: { flex: 1, height: 46, alignItems: 'center', justifyContent: 'center' },
  next: { borderLeftWidth: StyleSheet.hairlineWidth, borderLeftColor: '#d8d8d8' },
  pressed: { backgroundColor: '#f2f2f2' },
  buttonText: { fontSize: 16, color: '#3675FC' },
});
