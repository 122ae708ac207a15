import { htmlText } from './htmlText';

test.each([
  ['重废：<b>2190</b>元/吨<br>中废&ge;4mm', '重废：2190元/吨\n中废≥4mm'],
  ['<p>一</p><p>二</p><script>alert(1)</script>', '一\n二'],
  ['价格 < 2000', '价格 < 2000'],
  [null, ''],
])('%s', (html, text) => {
  expect(htmlText(html)).toBe(text);
});
