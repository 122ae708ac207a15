import { handBackKeyTo } from '../input/backKey.web';

let shown: HTMLElement | null = null;

const BUTTON = 'width:100%;padding:13px;border:0;border-radius:24px;font:inherit;cursor:pointer;';

/** Styles of the buttons on the pages of other apps. */
export const buttons = {
  main: (color: string) => `${BUTTON}background:${color};color:white`,
  other: `${BUTTON}margin-top:12px;background:none;color:#606060`,
};

/**
 * Covers the browser with a page of another app that the phone would open, such as the operator's
 * login. Buttons answer with their `data-answer`, and the back key as the one that leaves the page; the
 * page stays until it is closed.
 */
export function openOtherApp(
  label: string,
  html: string,
  leaving: string,
  answer: (choice: string) => void,
): HTMLElement {
  closeOtherApp();
  const page = document.createElement('div');
  shown = page;
  page.setAttribute('role', 'dialog');
  page.setAttribute('aria-label', label);
  page.style.cssText = `position:fixed;inset:0;z-index:10;display:flex;flex-direction:column;
    align-items:center;padding:16px 32px;background:white;color:#202020;
    font:16px -apple-system,"PingFang SC","Noto Sans CJK SC",sans-serif`;
  page.innerHTML = html;
  for (const button of page.querySelectorAll('button')) {
    button.onclick = () => answer(button.dataset.answer ?? '');
  }
  handBackKeyTo(() => answer(leaving));
  document.body.append(page);
  return page;
}

export function closeOtherApp(): void {
  shown?.remove();
  shown = null;
  handBackKeyTo(null);
}
