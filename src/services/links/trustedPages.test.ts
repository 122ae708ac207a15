import { isTrustedPage } from './trustedPages';

test.each([
  ['https://data.zelvo.example', true],
  ['https://data.zelvo.example/data2/a.do?b=c', true],
  ['HTTPS://DATA.ZELVO.EXAMPLE/', true],
  ['https://data.zelvo.example.evil.example/', false],
  ['https://data.zelvo.example@evil.example/', false],
  ['https://evil.example\\@data.zelvo.example/', false],
  ['https://evil.example/?https://data.zelvo.example/', false],
  ['https://data.zelvo.example:8080/', false],
  ['about:blank', false],
  ['', false],
  [null, false],
])('%s: %s', (address, trusted) => {
  expect(isTrustedPage(address)).toBe(trusted);
});
