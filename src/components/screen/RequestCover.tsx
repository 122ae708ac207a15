import { type ReactNode, useSyncExternalStore } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { LoadingView } from '@/components/status/LoadingView';
import { ReloadView } from '@/components/status/ReloadView';
import type { RequestStatus, ScreenRequests } from '@/services/http/ScreenRequests';

function useRequestStatus(requests: ScreenRequests): RequestStatus {
  return useSyncExternalStore(requests.subscribe, () => requests.status);
}

type Props = {
  requests: ScreenRequests;
  loadingText?: string;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/**
 * An area that shows what its requests are doing: it is covered while they run, and after a load
 * that failed the reload lies over its content, which stays as it is beneath.
 */
export function RequestCover({ requests, loadingText, children, style }: Props) {
  const { busy, failed } = useRequestStatus(requests);
  return (
    <View style={[styles.area, style]}>
      {children}
      {/* While it loads again, its own sign takes the place of this one. */}
      {failed && busy && <View style={[StyleSheet.absoluteFill, styles.reload]} />}
      <ReloadView isVisible={failed && !busy} reloadAction={requests.retry} customStyle={styles.reload} />
      <LoadingView isVisible={busy} text={loadingText} />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  reload: { top: 0, backgroundColor: 'white' },
});
