import { createContext } from 'react';

/** Whether the tab page around a view is the one that its pager shows; true outside of pagers. */
export const PageInFront = createContext(true);
