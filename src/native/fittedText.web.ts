import { useLayoutEffect, useRef } from 'react';
import type { TextProps, TextStyle } from 'react-native';

export const unbroken = { whiteSpace: 'nowrap' } as TextStyle;

/** The texts in the page, with the sizes that they should have. */
const sizes = new Map<Element, number>();
const waiting = new Set<Element>();

/** Shrinks each waiting text in which a part is wider than the room. All are measured before any changes. */
function fit(): void {
  const texts = [...waiting].flatMap((text) => {
    const size = sizes.get(text);
    return text instanceof HTMLElement && size ? { text, size } : [];
  });
  waiting.clear();
  texts.forEach(({ text, size }) => (text.style.fontSize = `${size}px`));
  const measured = texts.map((item) => ({ ...item, share: item.text.clientWidth / item.text.scrollWidth }));
  measured.forEach(({ text, size, share }) => {
    if (share > 0 && share < 1) text.style.fontSize = `${Math.floor(size * share * 10) / 10}px`;
  });
}

/** Later changes of the room, such as a screen that comes into sight; within the notice none may change size. */
const observer = new ResizeObserver((entries) => {
  if (!waiting.size) requestAnimationFrame(fit);
  entries.forEach(({ target }) => waiting.add(target));
});

/** Browsers can't shrink a text to its room by themselves. */
export function useFittedText(parts: readonly string[], fontSize: number): TextProps {
  const ref = useRef<HTMLElement>(null);
  const text = parts.join('');
  useLayoutEffect(() => {
    const element = ref.current;
    if (!element) return;
    sizes.set(element, fontSize);
    // All texts of a screen are measured together, still before it shows.
    if (!waiting.size) queueMicrotask(fit);
    waiting.add(element);
    observer.observe(element);
    return () => {
      sizes.delete(element);
      observer.unobserve(element);
    };
  }, [text, fontSize]);
  return { ref } as TextProps;
}
