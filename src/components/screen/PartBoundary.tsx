import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { type NavigatorBarProps, ZVNavigatorBar } from '@/components/bars/ZVNavigatorBar';
import { ErrorBoundary } from '@/components/status/ErrorBoundary';
import { LoadFailedView } from '@/components/status/LoadFailedView';

/** A reply that is kept for the next start. */
export type StoredReply = { clear(): Promise<void> };

type Props = {
  children: ReactNode;
  /** What the part is drawn from before the server has answered; forgotten when it can't be drawn. */
  storedReplies?: readonly StoredReply[];
  /** Given for a screen that can be left: a bar with the way back. */
  navigation?: NavigatorBarProps['navigation'];
};

/** Around each screen, tab and channel: when one can't be drawn, it offers the reload and the others go on. */
export function PartBoundary({ children, storedReplies = [], navigation }: Props) {
  return (
    <ErrorBoundary
      onError={() => storedReplies.forEach((reply) => void reply.clear())}
      fallback={(retry) => <FailedPart navigation={navigation} onRetry={retry} />}
    >
      {children}
    </ErrorBoundary>
  );
}

type FailedProps = Pick<Props, 'navigation'> & { onRetry(): void };

/** Stands in for a screen or a part of one that could not be loaded or drawn. */
export function FailedPart({ navigation, onRetry }: FailedProps) {
  return (
    <View testID="part-failed" style={styles.part}>
      {navigation && <ZVNavigatorBar navigation={navigation} />}
      <LoadFailedView onRetry={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({ part: { flex: 1, backgroundColor: 'white' } });
