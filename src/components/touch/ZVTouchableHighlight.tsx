/*
 * Wraps the platform's highlight so that presses pass a guard and the label arrives as a text.
 */
import { TouchableHighlight, type TouchableHighlightProps } from 'react-native';

import { spokenLabel } from './spokenLabel';
import { usePressGuard } from './usePressGuard';

type Props = Omit<TouchableHighlightProps, 'onPress'> & { onPress?: (() => void) | null };

/** The highlighting twin of `ZVTouchableOpacity`. */
export function ZVTouchableHighlight({ onPress, accessibilityLabel, ...rest }: Props) {
  // Called even without a handler, since hooks must run on every render.
  const guarded = usePressGuard(onPress);
  return <TouchableHighlight {...rest} accessibilityLabel={spokenLabel(accessibilityLabel)} onPress={onPress ? guarded : undefined} />;
}
