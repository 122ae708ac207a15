import type { KeyboardChange } from './keyboard';

const QUICK_MS = 10;

/** A browser doesn't tell of its keyboard; it shows while a text field has the focus. */
export function watchKeyboard(onChange: (change: KeyboardChange) => void): () => void {
  const tell = ({ type, target }: FocusEvent) => {
    if (!(target as HTMLElement).matches('input, textarea')) return;
    onChange({ shown: type === 'focusin', height: 0, duration: QUICK_MS });
  };
  document.addEventListener('focusin', tell);
  document.addEventListener('focusout', tell);
  return () => {
    document.removeEventListener('focusin', tell);
    document.removeEventListener('focusout', tell);
  };
}
