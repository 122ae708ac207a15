import { useRef, useState } from 'react';

/** A page that ends its own process each time would otherwise begin anew forever. */
const MOST_TRIES = 3;

/**
 * A phone that needs memory ends the processes of web views, mostly while the app is in the background.
 * Such a view stays white, and only a new one shows its page again. It needs `life` as its key and the
 * `events`; `onEnd` is called before the new one begins.
 */
export function useLivingView(onEnd?: () => void) {
  const [life, setLife] = useState(0);
  const triesInVain = useRef(0);

  const beginAnew = () => {
    if (triesInVain.current === MOST_TRIES) return;
    triesInVain.current += 1;
    onEnd?.();
    setLife(life + 1);
  };
  const onLoadEnd = () => {
    triesInVain.current = 0;
  };
  return { life, events: { onLoadEnd, onContentProcessDidTerminate: beginAnew, onRenderProcessGone: beginAnew } };
}
