import { appUrl } from '@/native/otherApps/appUrl';
import { forwardNativeEvents } from '@/native/push/nativeEvents';
import { type OpenedNotification, pushService, type Registration } from '@/native/push/pushService';
import { DeviceInfo } from '@/services/device/DeviceInfo';
import { firstScreen } from '@/services/http/firstScreen';
import { HttpUtils } from '@/services/http/HttpUtils';
import { openItem } from '@/services/links/openItem';
import { storage } from '@/services/storage/storage';
import { sleep } from '@/services/values/dates';

import { readDeepLink } from './deepLinks';
import { events } from '@/base/events';
import { globals } from '@/base/globals';
import { appStack } from '@/base/navigation';
import type { ScreenName } from '@/base/navigationTypes';

const POLL_MS = 200;

/** Opens a link of the form "type/id". */
async function openLink(link: unknown, source: 'push' | 'jump'): Promise<void> {
  if (typeof link !== 'string') return;
  await firstScreen();
  const [type, id] = link.split('/');
  if (source === 'jump' && link === 'priceModel') HttpUtils.navigate('PriceForcastPage');
  else if (id) openItem(type, id, source);
}

async function openUrl(url: string | null): Promise<void> {
  const link = url ? readDeepLink(url, globals.__IS_ANDROID__) : null;
  if (!link) return;
  await firstScreen();
  if (link.kind === 'news') openItem('news', link.id, 'push');
  else if (link.kind === 'tab') await openTab(link.name);
  else appStack.push('QuanPage', link.params);
}

/** The home tab asks for the user's consent, so no other one opens before the answer. */
async function openTab(name: ScreenName): Promise<void> {
  while (globals.userPrivacyAgree === undefined) await sleep(POLL_MS);
  appStack.navigate(name);
}

function savePushID(answer: Registration): void {
  const pushID = answer?.registerID;
  if (pushID) storage.save({ key: 'pushID', data: { pushID } }).catch(() => {});
}

/** Starts the push service of Android; returns what ends its listeners. */
function startPushService(): () => void {
  pushService.start();
  pushService.registration().then(savePushID, () => {});
  const removers = [
    pushService.onRegistration(savePushID),
    pushService.onNotification((notification: OpenedNotification) => {
      void openLink(notification?.extras?.linkurl, 'push');
    }),
  ];
  return () => removers.forEach((remove) => remove());
}

/**
 * Opens what push messages, other apps and addresses of the app's scheme ask for, until the returned
 * function is called. On iOS a message or a jump ends the start page at once.
 */
export function startPushLinks(closeStartPage: () => void = () => {}): () => void {
  const android = globals.__IS_ANDROID__;
  let stopPushService: (() => void) | undefined;

  const openAtOnce = (link: unknown, source: 'push' | 'jump') => {
    if (!android && link !== 'priceModel') closeStartPage();
    void openLink(link, source);
  };
  const jump = (link: unknown) => openAtOnce(link, 'jump');

  const removers = [
    events.on('toNavigation', jump),
    events.on('pushController', jump),
    events.on('postNotification', (message?: { type?: string; articleID?: string | number }) =>
      openAtOnce(`${message?.type}/${message?.articleID ?? ''}`, 'push'),
    ),
    // The service starts only with the user's consent, which this event stands for.
    events.on('JPush', (agreed) => {
      if (!android || agreed !== true) return;
      stopPushService?.();
      stopPushService = startPushService();
    }),
    forwardNativeEvents(events.emit),
    appUrl.onOpen(openUrl),
  ];
  appUrl.launch().then(openUrl, () => {});
  if (android) DeviceInfo.getJump().then(jump, () => {});

  return () => {
    removers.forEach((remove) => remove());
    stopPushService?.();
    // Android can end the views alone. Those that follow find the consent given, and are not told of it again.
    if (stopPushService) events.leave('JPush', globals.userPrivacyAgree);
    if (android) pushService.clearNotifications();
  };
}
