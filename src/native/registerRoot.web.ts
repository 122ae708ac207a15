import './lazyStyles.web';
// Live reload while developing, and a screen's code when it is first asked for.
import 'expo/src/async-require/setup';
import 'expo/src/async-require';
import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

import { loadSharedInTime } from './sharedScript.web';
import { storeScripts } from './storeScripts.web';

export function registerRoot(root: ComponentType): void {
  loadSharedInTime();
  AppRegistry.registerComponent('zelvo', () => root);
  AppRegistry.runApplication('zelvo', { rootTag: document.getElementById('root') });
  storeScripts();
}
