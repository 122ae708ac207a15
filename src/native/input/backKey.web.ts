import type { BackKeyLayer } from './backKey';

/**
 * In a browser Escape and the browser's back button play the phone's back key. The page keeps one
 * history entry of its own on top of the one it was opened with, so that a step back stays here.
 */
const layers: (() => boolean)[][] = [[], [], []];
let leaving = false;
let listenerOfOtherApp: (() => void) | null = null;

function press(): void {
  if (listenerOfOtherApp) listenerOfOtherApp();
  else layers.flat().reverse().some((listener) => listener());
}

function holdHistory(): void {
  if (window.history.state?.zelvo !== true) window.history.pushState({ zelvo: true }, '');
}

window.addEventListener('popstate', () => {
  if (leaving) return;
  press();
  if (!leaving) holdHistory();
});

// Text fields keep their keys to themselves, so this listens before them.
window.addEventListener(
  'keydown',
  (event) => {
    if (event.key === 'Escape' && !event.isComposing) press();
  },
  true,
);

export function onBackKey(listener: () => boolean, layer: BackKeyLayer = 0): () => void {
  holdHistory();
  const entry = () => listener();
  const others = layers[layer];
  others.push(entry);
  return () => {
    const at = others.indexOf(entry);
    if (at >= 0) others.splice(at, 1);
  };
}

/** While a page of another app covers this one, the key is for that page alone; null gives it back. */
export function handBackKeyTo(listener: (() => void) | null): void {
  listenerOfOtherApp = listener;
}

export function leaveApp(): void {
  leaving = true;
  window.history.go(window.history.state?.zelvo === true ? -2 : -1);
  window.setTimeout(() => {
    leaving = false;
  }, 1000);
}
