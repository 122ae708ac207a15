/*
 * Tests the circle posts through the same actions that the app calls. The first test checks how
 * many seeded posts there are and how many provinces they cover; the second publishes a post and
 * looks for it in the shared circlePosts list, which stays changed afterwards.
 */
import { openTestAccount } from '../users/accounts';
import { circlePosts } from '../data/circles/posts';
import { provinces } from '../data/places';
import type { Session } from '../http/session';
import { circleActions } from './circles';

const newSession = () => ({ accountId: openTestAccount('member').id }) as Session;

test('posts come from all over the country', () => {
  expect(circlePosts.length).toBeGreaterThanOrEqual(400);
  expect(new Set(circlePosts.map(({ place }) => place.province)).size).toBe(provinces.length);
});

test('what a user posts is found at once, in its circle, region and category, and shows no foreign markup', () => {
  const session = newSession();
  const post = {
    title: '重废三十吨',
    content: '<img src=x onerror=alert(1)>',
    price: '2200',
    quantity: '30',
    unit: '吨',
    tradeAddress: '西藏,拉萨 城关区',
    type: 'sell',
    vid: 31_000,
    photo: 'https://elsewhere.example/a.jpg',
  };
  circleActions['business/saveSell.do'](post, session);
  const list = (query: object) =>
    circleActions['business/queryListSell.do']({ id: 31, type: 'sell', ...query }, session) as { title: string }[];
  // The address sent as one text must come back as province, city and district, and the new post
  // must be first.
  expect(list({ province: '西藏', city: '拉萨', area: '城关区', vid: 31_000 })[0].title).toBe(post.title);
  expect(list({ type: 'buy' }).map(({ title }) => title)).not.toContain(post.title);
  expect(circlePosts[0].content).not.toContain('<img');
  // The photo has a foreign address, so none may be kept.
  expect(circlePosts[0].photos).toEqual([]);
  expect(() => circleActions['business/saveSell.do']({ ...post, price: '' }, session)).toThrow('单价不能为空');
});
