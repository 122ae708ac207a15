import { sleep } from '@/services/values/dates';
import { appStack } from '@/base/navigation';

import { serverState } from './serverState';

const POLL_MS = 200;

/** Resolves once screens can be opened; before that, as while the start page shows, nothing opens. */
export async function firstScreen(): Promise<void> {
  while (!serverState.navigation || !appStack.isReady()) await sleep(POLL_MS);
}
