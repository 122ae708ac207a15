import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';

import { spokenLabel } from './spokenLabel';
import { usePressGuard } from './usePressGuard';

type Props = Omit<TouchableOpacityProps, 'onPress'> & { onPress?: (() => void) | null };

/** A touchable that ignores a press within 500 ms of its last one. */
export function ZVTouchableOpacity({ onPress, accessibilityLabel, ...rest }: Props) {
  return <TouchableOpacity {...rest} accessibilityLabel={spokenLabel(accessibilityLabel)} onPress={usePressGuard(onPress)} />;
}
