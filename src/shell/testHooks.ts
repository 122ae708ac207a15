import { nativeCalls } from '@/native/calls';
import { DBManager } from '@/services/storage/DBManager';
import { storage } from '@/services/storage/storage';
import { HttpUtils } from '@/services/http/HttpUtils';
import { Tools } from '@/services/Tools';

import type { RouteName, Transition } from '@/base/navigationTypes';
import { events } from '@/base/events';
import { globals } from '@/base/globals';
import { appStack, navigatorRef } from '@/base/navigation';

/** Opens a screen; while the start page still shows, it opens over the first screen. */
function push(routeName: RouteName, data?: unknown, transition: Transition = 'forHorizontal'): void {
  const open = () => appStack.push(routeName, data ? { transition, data } : { transition });
  if (appStack.isReady()) {
    open();
    return;
  }
  const stopWaiting = navigatorRef.addListener('ready', () => {
    stopWaiting();
    open();
  });
}

/** Lets tests drive the page from outside; installed only where the server asks for it. */
export function install(): void {
  Object.assign(window, {
    __app: {
      push,
      back: appStack.back,
      routes: appStack.routes,
      emit: events.emit,
      globals,
      http: HttpUtils,
      tools: Tools,
      nativeCalls,
      storage,
      database: DBManager,
    },
  });
}
