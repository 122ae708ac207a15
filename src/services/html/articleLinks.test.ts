/*
 * Checks which addresses and mobile numbers in an article become links, which stay as they are,
 * and that long runs of broken markup are still handled in time. The link cases compare the whole
 * text, so a change outside the link fails them too.
 */
import { changeBody, changePhone } from './articleLinks';
import { preparedBody } from './preparedBody';

/**
 * Its 16 characters get past the 7 that an address and the 12 that a number need before them; with
 * a shorter one, numbers would stay plain.
 */
const LEAD = '<p>本网最新消息，详情请点击：';
const a = (target: string, text = target) => `<a href="${target}">${text}</a>`;

test.each([
  ['a page', 'http://h.cn/a.html', a('http://h.cn/a.html')],
  ['an address without its scheme', 'www.h.cn/a', a('http://www.h.cn/a')],
  ['an address with both', 'https://www.h.cn/a', a('https://www.h.cn/a')],
  ['the first of two', 'http://h.cn/a http://h.cn/a', `${a('http://h.cn/a')} http://h.cn/a`],
  ['what comes before a named blank', 'http://h.cn/a&nbsp;起', `${a('http://h.cn/a')}&nbsp;起`],
  ['an address with two fields', 'http://h.cn/a?b=1&amp;c=2&rdquo;', `${a('http://h.cn/a?b=1&amp;c=2')}&rdquo;`],
  ['a number', '电话：13800138000。', `电话：${a('tel:13800138000', '13800138000')}。`],
])('links %s', (_case, text, linked) => {
  expect(changeBody(`${LEAD}${text}</p>`)).toBe(`${LEAD}${linked}</p>`);
});

test.each([
  ['documents and pictures', 'http://h.cn/a.pdf http://h.cn/b.png'],
  ['pictures and films in tags', '<img src="https://h.cn/y.png?x=13800138000"><video src="//www.h.cn/a.mp4">'],
  ['what is linked already', `${a('http://h.cn/a')} <a href='tel:13800138000'>☎ 13800138000</a>`],
  ['numbers in ids and next to years', 'newsId=13800138000，2024年13900139000'],
  ['other schemes', 'ftp://h.cn/file'],
])('leaves %s alone', (_case, text) => {
  expect(changeBody(`${LEAD}${text}</p>`)).toBe(`${LEAD}${text}</p>`);
});

// The first number stands at offset 2, below 12, yet it is remembered as seen, so the second at
// offset 22 gets no link either.
test('a number near the start stays plain, also where it comes again', () => {
  const text = '电话13800138000，请在工作时间拨打13800138000';
  expect(changePhone(text)).toBe(text);
});

test.each(['<a ', '<a href="', "<a '", '<!--', '<head ', '<a>', '<b></i>', '..', '.,', '<'])(
  'a text of nothing but %s freezes nobody',
  (sign) => {
    const begin = performance.now();
    preparedBody(sign.repeat(200_000 / sign.length));
    // Where each sign looks through all others, this takes minutes.
    expect(performance.now() - begin).toBeLessThan(4000);
  },
);
