import { createContext, type ReactNode, useEffect, useState } from 'react';

import { __SYS_FONT_UPDATE__, events } from '@/base/events';
import { globals } from '@/base/globals';

/** Whoever reads this is drawn anew when the reader chooses another font size. */
export const FontOffset = createContext(0);

export function FontOffsetProvider({ children }: { children: ReactNode }) {
  const [offset, setOffset] = useState(globals.font);
  useEffect(() => events.on(__SYS_FONT_UPDATE__, () => setOffset(globals.font)), []);
  return <FontOffset.Provider value={offset}>{children}</FontOffset.Provider>;
}
