import { ToastUtils } from '@/services/alerts/ToastUtils';

import { returnOnlyNumber } from './texts';

/** Also those that Chinese keyboards type. */
const POINT = /[.．。]/;
/** The keyboard covers the usual place of toasts. */
const CENTRE = 0;
const READING_MS = 2500;

/** The digits of a typed quantity or price. Without its point a figure is another one, so the user is told. */
export function wholeAmount(text: string): string {
  if (POINT.test(text)) ToastUtils.show('只能输入整数，小数点已去掉，请核对', CENTRE, READING_MS);
  return returnOnlyNumber(text);
}
