/*
 * Checks the HTML of an article as plain strings, without showing a page, and the choice of an ad
 * by a drawn number. The cases share one article and two looks, and spread them into new objects
 * instead of changing them.
 */
import { pickAd } from '@/services/ads/pickAd';

import type { ShownArticle } from './articleDetail';
import { detailBody, detailParts } from './detailParts';

/**
 * `byAccount` only picks the header; the other parts of an account's article go by `zelvoSignID`.
 */
const plain = { byAccount: false, isSelf: false, ad: null };
const account = { ...plain, byAccount: true };

/**
 * Its texts hold what would break the page if put in raw: tags, a quote, the bar that parts the
 * fields of an address, half of a surrogate pair and JSON that doesn't parse.
 */
const story: ShownArticle = {
  title: '<b>题</b>',
  zelvoSignID: 1,
  corpID: 30,
  nickname: '"><script>',
  listComment2: [
    {
      commentID: 5,
      corpID: 31,
      userName: 'a|b"',
      content: '<img src=x onerror=a()>',
      isPraise: true,
      listComment: [
        { commentID: 6, corpID: 32, userName: 'c\ud83d', toUser: '{"name":"<i>","id":31}', content: 'd' },
        { commentID: 7, corpID: 33, userName: 'e', toUser: '{', content: 'f' },
      ],
    },
  ],
};

test('what readers and authors wrote stays text, and names can hold any sign', () => {
  const html = Object.values(detailParts(story, account)).join('');
  expect(html).not.toMatch(/<script|<b>题|<img src=x|<i>/);
  expect(html).toContain('href="http://replay:31|a%7Cb%22|5"');
  expect(html).toContain('href="http://replay:32|c|5"');
  expect(html).toContain('href="http://praise:5|true"');
});

// The first article has a picture and comments but no `zelvoSignID`, so only its header is left.
test('shows each part under its condition', () => {
  const shown = (article: ShownArticle, look = plain) =>
    Object.entries(detailParts(article, look)).flatMap(([name, html]) => (html ? [name] : []));
  expect(shown({ defaultPicUrl: 'a', listComment2: story.listComment2 })).toEqual(['header']);
  expect(shown({ ...story, defaultPicUrl: 'a', bottomImg: 'b' }, account)).toEqual(['header', 'top', 'reactions', 'bottom', 'comments']);
  expect(shown({ rNewsData: { id: 1, list: [] }, policies: [] })).toEqual(['header']);
  expect(detailParts(story, { ...account, isSelf: true }).header).not.toContain('http://follow');
});

// The guide's address is in single quotes because only such a link is replaced.
test('a text loses what could run, its guide leads to the ranking, and its pictures open large', () => {
  const body = detailBody(`<p onclick="a()"><a href='x.html'>泽沃号高效阅读指南</a><a href="b"><img src="c" onclick="d()"></a></p>`);
  expect(body).toContain('<p><a class="" href="http://tozelvonumber">热文排行榜</a>');
  expect(body).toMatch(/<img onclick="post\('src'[^"]*" src="c">/);
  expect(body).not.toMatch(/a\(\)|d\(\)/);
});

// The shares add up: 30 covers 1 to 30, the next 50 covers 31 to 80, and 81 is past both.
test.each([
  [1, 0],
  [30, 0],
  [31, 1],
  [80, 1],
  [81, undefined],
])('the number %p picks ad %p', (drawn, place) => {
  const ads = [{ probability: 30 }, { probability: '50' }];
  expect(pickAd(ads, drawn)).toBe(place === undefined ? null : ads[place]);
});
