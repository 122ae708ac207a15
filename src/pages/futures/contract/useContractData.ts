import { useCallback, useEffect, useState } from 'react';

import type { ScreenRequests } from '@/services/http/ScreenRequests';

type Answer<Data> = { data: Data | null; state: 'loading' | 'failed' | 'shown' };

const LOADING = { data: null, state: 'loading' } as const;

/** What one page of a contract's screen shows, loaded once; `read` gives null for what can't be shown. */
export function useContractData<Data>(requests: ScreenRequests, action: string, fields: object, read: (reply: any) => Data | null) {
  const [answer, setAnswer] = useState<Answer<Data>>(LOADING);
  const load = useCallback(() => {
    requests.load(action, fields, (reply) => setAnswer({ data: read(reply), state: 'shown' }), {
      background: true,
      slot: JSON.stringify([action, fields]),
      failed: () => setAnswer({ data: null, state: 'failed' }),
    });
    // The contract stays the same as long as its screen is open.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [requests]);
  useEffect(load, [load]);
  const reload = () => {
    setAnswer(LOADING);
    load();
  };
  return { ...answer, reload };
}
