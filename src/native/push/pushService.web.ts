import { events } from '@/base/events';

import { recordCall } from '../calls';
import type { PushService } from './pushService';

export const pushService: PushService = {
  start: () => recordCall('JPush', 'init'),
  registration: async () => {
    recordCall('JPush', 'getRegistrationID');
    return { registerID: 'browser' };
  },
  onRegistration: (listener) => events.on('JPushRegistration', listener),
  onNotification: (listener) => events.on('JPushNotification', listener),
  clearNotifications: () => recordCall('JPush', 'clearAllNotifications'),
};
