import { useEffect, useState } from 'react';

import { afterPicture } from '@/native/drawing/afterPicture';

/** How many of `count` parts to draw: at first those that come into sight, the others when these are on the screen. */
export function useDrawnCount(count: number, first: number): number {
  const [isWhole, setWhole] = useState(count <= first);
  useEffect(() => (isWhole ? undefined : afterPicture(() => setWhole(true))), [isWhole]);
  return isWhole ? count : Math.min(count, first);
}
