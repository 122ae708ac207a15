import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';

import { usePressGuard } from './usePressGuard';

type Props = Omit<TouchableOpacityProps, 'onPress'> & { onPress?: (() => void) | null };

/** A touchable that ignores a press within 500 ms of its last one. */
export function ZVTouchableOpacity({ onPress, ...rest }: Props) {
  return <TouchableOpacity {...rest} onPress={usePressGuard(onPress)} />;
}
