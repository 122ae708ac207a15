import { globals, type UserRecord } from '@/base/globals';
import type { RouteParams } from '@/base/navigationTypes';

import type { PageViewLogRecord } from './logService';

type ScreenState = { routeName: string; params?: RouteParams };

/** What the log service learns when a screen closes. */
export function pageViewRecord(
  screen: ScreenState,
  openedAt: number | null,
  user: UserRecord | null,
): PageViewLogRecord {
  const now = Date.now();
  return {
    app: globals.__SYS_APP_NAME__,
    source: 'client',
    logTarget: screen.routeName,
    logTargetId: itemId(screen.params?.data) || '',
    duration: now - Math.min(openedAt ?? now, now),
    ...(user && { corpId: user.corpID }),
  };
}

/** Some openers wrap the data twice. */
function itemId(data: any): number | string | undefined {
  return data?.data && typeof data.data === 'object' ? data.data.id : data?.id;
}
