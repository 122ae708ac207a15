/*
 * Checks that parts of the page appear only when their data calls for them, and that text from
 * outside reaches the page escaped. The first test builds the same article twice, once with the
 * least data and once with everything set. The second runs preparedBody, which makes the kind of
 * HTML that newsParts puts in without escaping.
 */
import { preparedBody } from '@/services/html/preparedBody';

import { newsParts } from './newsParts';

const article = { title: '价格<b onclick="a()">&</b>', content: '', description: '一句话' };

test('shows each part under its condition, and what users and servers wrote as text', () => {
  const least = newsParts({ article }, false);
  expect(least.title).toContain('价格&lt;b onclick=&quot;a()&quot;&gt;&amp;&lt;/b&gt;');
  expect([least.reading, least.ad, least.mill, least.related]).toEqual(['', '', '', '']);
  expect(least.purchase).toContain('http://toPay');

  // The null row must be dropped before its fields are read, and the quote in the id must not end
  // the href.
  const most = newsParts(
    {
      article,
      role: true,
      factoryID: 7,
      newsAdMobile: { imgUrl: '//a.example/"><script>' },
      listArticle: [null as never, { id: '1"', text: '<i>', hits: 3, time: '10:20' }],
    },
    true,
  );
  expect(most.reading).toContain('stop.png');
  expect(most.purchase).toBe('');
  expect(most.ad).toContain('src="http://a.example/&quot;&gt;&lt;script&gt;"');
  expect(most.related).toContain('<span class="today">10:20</span>');
  expect(Object.values(most).join('')).not.toMatch(/<script|<i>|1"/);
});

test('links phone numbers in a body and takes out what could run', () => {
  const body = preparedBody('<p onclick="a()">欢迎来电咨询废钢采购价格：13800138000</p><script>a()</script>');
  expect(body).toBe('<p>欢迎来电咨询废钢采购价格：<a href="tel:13800138000">13800138000</a></p>');
});
