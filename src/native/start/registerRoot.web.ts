import '../drawing/lazyStyles.web';
// Listens from the first touch on, while other modules run once something of them is used.
import '../input/heldPress.web';
// Live reload while developing, and a screen's code when it is first asked for.
import 'expo/src/async-require/setup';
import 'expo/src/async-require';
import type { ComponentType } from 'react';
import { AppRegistry, InteractionManager } from 'react-native';

import { watchPage } from './pageReady.web';
import { measurePhoneFrame } from '../device/phoneFrame.web';
import { loadSharedInTime } from './sharedScript.web';
import { storeScripts } from './storeScripts.web';

/** The longest that lists work on further rows without a break. */
const DRAWING_MS = 10;

export function registerRoot(Root: ComponentType): void {
  // Without it, lists draw further rows when the browser is idle, which it isn't as long as the wheel turns.
  InteractionManager.setDeadline(DRAWING_MS);
  watchPage();
  measurePhoneFrame();
  loadSharedInTime();
  const root: HTMLElement & { tapped?: HTMLElement } = document.getElementById('root')!;
  AppRegistry.registerComponent('zelvo', () => Root);
  AppRegistry.runApplication('zelvo', { rootTag: root, hydrate: root.hasChildNodes() });
  root.onclick = null;
  root.tapped?.click();
  storeScripts();
}
