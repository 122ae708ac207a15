import { recordCall } from '../calls';
import type { ShareModule } from './UMengShare';

/** In a browser every share succeeds. */
export const UMengShare = new Proxy({} as ShareModule, {
  get:
    (_module, operation) =>
    async (...args: unknown[]) =>
      recordCall('UMengShare', String(operation), ...args),
});
