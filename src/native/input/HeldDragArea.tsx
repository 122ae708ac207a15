import { type ReactNode, useEffect, useState } from 'react';
import { type GestureResponderEvent, View } from 'react-native';

import { HeldDrag, type HeldDragHandlers } from './HeldDrag';

export type HeldDragAreaProps = {
  children: ReactNode;
  /** The same object at each draw. */
  handlers: HeldDragHandlers;
};

const pointOf = ({ nativeEvent: { pageX: x, pageY: y } }: GestureResponderEvent) => ({ x, y });

/** A view that is dragged up and down after a long press. The list around it must not scroll meanwhile. */
export function HeldDragArea({ children, handlers }: HeldDragAreaProps) {
  const [drag] = useState(() => new HeldDrag(handlers));
  useEffect(() => () => drag.end(), [drag]);
  return (
    <View
      onTouchStart={(event) => drag.begin(pointOf(event))}
      onTouchMove={(event) => drag.move(pointOf(event))}
      onTouchEnd={() => drag.end()}
      onTouchCancel={() => drag.end()}
    >
      {children}
    </View>
  );
}
