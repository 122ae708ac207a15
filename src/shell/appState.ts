import { AppState, type AppStateStatus } from 'react-native';

import { fetchUpdate, installWaitingUpdate } from '@/native/update/liveUpdates';

import { doubtPayment } from '@/services/http/session';
import { __SYS_APP_STATE_CHANGE__, __VIDEO_BLUR_STATE__, events } from '@/base/events';
import { globals } from '@/base/globals';

import { Renewal } from './Renewal';

const RELOAD_AFTER_MS = 300_000;
const ANDROID_UPDATE_AFTER_MS = 30_000;

/** Tells the app of its moves to the background and back; returns what ends that. */
export function watchAppState(currentScreen: () => string | null): () => void {
  let backgroundTime: number | null = null;
  const renewal = new Renewal();

  const onChange = (state: AppStateStatus) => {
    if (state === 'background') {
      backgroundTime = Date.now();
      events.emit(__VIDEO_BLUR_STATE__);
    }
    if (state === 'active') {
      const away = backgroundTime === null ? 0 : Date.now() - backgroundTime;
      const wasAway = backgroundTime !== null;
      backgroundTime = null;
      if (away > RELOAD_AFTER_MS) renewal.begin();
      if (wasAway) {
        void doubtPayment();
        void update(away);
      }
    }
    if (currentScreen() === 'HomePage') events.emit(__SYS_APP_STATE_CHANGE__, state);
  };

  const subscription = AppState.addEventListener('change', onChange);
  return () => {
    subscription.remove();
    renewal.stop();
  };
}

/** An update fetched earlier starts now; on Android only after some time away, to disturb nobody. */
async function update(away: number): Promise<void> {
  try {
    if (!globals.__IS_ANDROID__ || away >= ANDROID_UPDATE_AFTER_MS) await installWaitingUpdate();
    await fetchUpdate();
  } catch {
    // The next return to the app tries again.
  }
}
