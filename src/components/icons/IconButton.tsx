import type { ComponentProps } from 'react';

import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

import { Icon } from './Icon';

type Props = ComponentProps<typeof Icon> &
  Omit<ComponentProps<typeof ZVTouchableOpacity>, 'children'> & {
    /** Tells those who hear the screen what a tap does. */
    label: string;
  };

/** A button that shows an icon alone. */
export const IconButton = ({ label, name, size, color, filled, strokeWidth, ...touch }: Props) => (
  <ZVTouchableOpacity accessibilityRole="button" accessibilityLabel={label} {...touch}>
    <Icon {...{ name, size, color, filled, strokeWidth }} />
  </ZVTouchableOpacity>
);
