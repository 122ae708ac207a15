/** From opening the address to the drawn tab bar, beside an app that shows one text. */
import { besideOneText } from './oneText.mjs';

export default async function start({ browser, report }) {
  report('start', `tab bar ${await besideOneText(browser, '我的')} (wanted: 1.2)`);
}
