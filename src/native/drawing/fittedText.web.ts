import { useLayoutEffect, useRef } from 'react';
import type { TextProps, TextStyle } from 'react-native';

export const unbroken = { whiteSpace: 'nowrap' } as TextStyle;

export const fittedLines: TextStyle = {};

type Fitting = {
  /** The size that the text should have. */
  size: number;
  /** The width that it was last fitted to. */
  room?: number;
};

/** The texts in the page. */
const texts = new Map<Element, Fitting>();
const waiting = new Set<Element>();

/** Shrinks each waiting text in which a part is wider than the room. All are measured before any changes. */
function fit(): void {
  const fitted = [...waiting].flatMap((text) => {
    const fitting = texts.get(text);
    return text instanceof HTMLElement && fitting ? { text, fitting } : [];
  });
  waiting.clear();
  for (const { text, fitting } of fitted) if (text.style.fontSize) text.style.fontSize = `${fitting.size}px`;
  const measured = fitted.map((item) => {
    item.fitting.room = item.text.clientWidth;
    return { ...item, share: item.fitting.room / item.text.scrollWidth };
  });
  for (const { text, fitting, share } of measured) {
    if (share > 0 && share < 1) text.style.fontSize = `${Math.floor(fitting.size * share * 10) / 10}px`;
  }
}

/** Later changes of the room, such as a screen that comes into sight; within the notice none may change size. */
const observer = new ResizeObserver((entries) => {
  for (const { target } of entries) {
    // The first notice, and the one after a text was shrunk, tell nothing new.
    if (texts.get(target)?.room === target.clientWidth) continue;
    if (!waiting.size) requestAnimationFrame(fit);
    waiting.add(target);
  }
});

/** The typeface of prices loads when the first of them shows, which was fitted in another one. */
document.fonts.addEventListener('loadingdone', () => {
  for (const text of texts.keys()) waiting.add(text);
  requestAnimationFrame(fit);
});

/** Browsers can't shrink a text to its room by themselves. */
export function useFittedText(parts: readonly string[], fontSize: number): TextProps {
  const ref = useRef<HTMLElement>(null);
  const text = parts.join('');
  useLayoutEffect(() => {
    const element = ref.current;
    if (!element) return;
    texts.set(element, { size: fontSize });
    // All texts of a screen are measured together, still before it shows.
    if (!waiting.size) queueMicrotask(fit);
    waiting.add(element);
    observer.observe(element);
    return () => {
      texts.delete(element);
      observer.unobserve(element);
    };
  }, [text, fontSize]);
  return { ref } as TextProps;
}
