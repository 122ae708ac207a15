/** From opening the address to the drawn tab bar, beside an app that shows one text. */
import { besideOneText } from './oneText.mjs';

export default async function start({ browser, address, report }) {
  report('start', `tab bar ${await besideOneText(browser, address, '我的')}`);
}
