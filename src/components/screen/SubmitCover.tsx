import { useEffect, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ScreenRequests } from '@/services/http/ScreenRequests';
import type { ScreenNavigation } from '@/base/navigationTypes';

type Props = { requests: ScreenRequests; navigation: ScreenNavigation };

/** Keeps taps from the bar, and the swipe from the screen, while a form is sent. `BasePage` holds the back key. */
export function SubmitCover({ requests, navigation }: Props) {
  const submitting = useSyncExternalStore(requests.subscribe, () => requests.status.submitting);
  useEffect(() => (submitting ? navigation.suspendSwipeBack() : undefined), [submitting, navigation]);
  return submitting ? <View style={StyleSheet.absoluteFill} /> : null;
}
