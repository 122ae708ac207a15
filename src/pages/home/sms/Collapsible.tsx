import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Animated, View } from 'react-native';

const DURATION_MS = 50;

type Props = { collapsed: boolean; /** Called once the whole content is there. */ onOpened?(): void; children: ReactNode };

/** Content that unfolds; while it is closed it is not there at all. */
export function Collapsible({ collapsed, onOpened, children }: Props) {
  const [openness] = useState(() => new Animated.Value(collapsed ? 0 : 1));
  const [height, setHeight] = useState(0);
  const [isMoving, setIsMoving] = useState(false);
  const [followed, setFollowed] = useState(collapsed);
  if (followed !== collapsed) {
    setFollowed(collapsed);
    setIsMoving(true);
  }

  useEffect(() => {
    if (!isMoving) return;
    const toValue = collapsed ? 0 : 1;
    // A height can't be animated by the native driver.
    const move = Animated.timing(openness, { toValue, duration: DURATION_MS, useNativeDriver: false });
    move.start(({ finished }) => finished && setIsMoving(false));
    return () => move.stop();
  }, [collapsed, isMoving, openness]);

  const isOpen = !collapsed && !isMoving;
  const tell = useEffectEvent(() => onOpened?.());
  useEffect(() => {
    if (isOpen) tell();
  }, [isOpen]);

  if (collapsed && !isMoving) return null;
  const moving = { height: Animated.multiply(openness, height), overflow: 'hidden' } as const;
  return (
    <Animated.View style={isMoving && moving}>
      <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>{children}</View>
    </Animated.View>
  );
}
