import { useCallback, useEffect, useRef, useState } from 'react';

import { useUserWatch } from '@/components/screen/useUserWatch';
import type { ScreenRequests } from '@/services/http/ScreenRequests';

type Answer<Data> = { data: Data | null; state: 'loading' | 'failed' | 'shown' };

const LOADING = { data: null, state: 'loading' } as const;

/**
 * What one page of a contract's screen shows; `read` gives null for what can't be shown. It is loaded once, or where
 * it belongs to a `day`, as far as that is known, once for each.
 */
export function useContractData<Data>(
  requests: ScreenRequests,
  action: string,
  fields: object,
  read: (reply: any) => Data | null,
  day?: string | null,
) {
  const [answer, setAnswer] = useState<Answer<Data>>(LOADING);
  const load = useCallback((shown?: () => void) => {
    const show = (reply: unknown) => {
      setAnswer({ data: read(reply), state: 'shown' });
      shown?.();
    };
    requests.load(action, fields, show, {
      background: true,
      slot: JSON.stringify([action, fields]),
      failed: (_error, isOfToday) =>
        setAnswer((old) => (isOfToday && old.data ? old : { data: null, state: 'failed' })),
    });
    // The contract stays the same as long as its screen is open.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [requests]);
  useEffect(() => load(), [load]);
  useUserWatch(load);
  const reload = () => {
    setAnswer(LOADING);
    load();
  };
  const lastDay = useRef(day);
  useEffect(() => {
    if (!day || day === lastDay.current) return;
    if (lastDay.current) reload();
    lastDay.current = day;
  });
  return { ...answer, reload };
}
