import { useEffect, useState } from 'react';
import { View, type ViewProps } from 'react-native';

import { watchKeyboard } from '@/native/input/keyboard';

/** A view that reaches to the lower edge of the screen; its content ends above the keyboard of an iPhone. */
export function AboveKeyboard({ style, ...rest }: ViewProps) {
  const [paddingBottom, setRoom] = useState(0);
  useEffect(() => watchKeyboard(({ height }) => setRoom(height)), []);
  return <View {...rest} style={[style, paddingBottom > 0 && { paddingBottom }]} />;
}
