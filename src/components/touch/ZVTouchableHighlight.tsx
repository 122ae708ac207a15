import { TouchableHighlight, type TouchableHighlightProps } from 'react-native';

import { usePressGuard } from './usePressGuard';

type Props = Omit<TouchableHighlightProps, 'onPress'> & { onPress?: (() => void) | null };

/** The highlighting twin of `ZVTouchableOpacity`. */
export function ZVTouchableHighlight({ onPress, ...rest }: Props) {
  const guarded = usePressGuard(onPress);
  return <TouchableHighlight {...rest} onPress={onPress ? guarded : undefined} />;
}
