/*
 * Tests publishing goods from the app's form: where the goods are placed, how typed text is
 * escaped on other screens, and whose photos and offers a user may use. Each test opens accounts
 * of its own, so offers of one don't count as earlier ones of another.
 */
import { openTestAccount } from '../users/accounts';
import { goodsSourceActions } from '../actions/goodsSources';
import { findGoodsSource } from '../data/goodsSources';
import { findOlderListing } from '../data/olderListings';
import { newsPages } from '../pages/newsShare';
import { publishFrom } from './goodsPublishing';
import { storeFile } from '../media/uploads';

const photo = () => storeFile(Buffer.from('\x89PNG', 'latin1'))!.replace('@origin', 'http://localhost');
/**
 * Passes every check of publishFrom, with just the three photos it asks for, so a test changes
 * only what it is about.
 */
const form = () => ({
  content: '破碎料',
  quantity: 30,
  unit: '吨',
  tradeAddress: '江苏-无锡-江阴市',
  VID: 21,
  photo: [photo(), photo(), photo()].join(),
});

test('goods lie where the phone is, unless its owner is far from them', () => {
  const seller = openTestAccount('member');
  const beside = publishFrom({ ...form(), lng: 120.31, lat: 31.95 }, seller);
  expect(beside.company).toMatchObject({ lng: 120.31, lat: 31.95, city: '无锡' });
  // More than a thousand kilometres away, far over the limit of 80, so the place from the address
  // is used.
  const away = publishFrom({ ...form(), lng: 104.06, lat: 30.57 }, seller);
  expect(away.company.lng).toBeCloseTo(120.3, 0);
});

test('the older screens and shared pages show a description as it was typed', () => {
  const content = '废铜 Cu<Mn，水分<5%\n<b>自提</b>';
  const { id } = publishFrom({ ...form(), content }, openTestAccount('member'));
  expect(findOlderListing(id)!.content).toContain('<p>废铜 Cu&lt;Mn，水分&lt;5%</p><p>&lt;b&gt;自提&lt;/b&gt;</p>');
  const shared = newsPages['/data/news/share.do'](new URLSearchParams({ id: String(id) }), { id: 'visitor' });
  expect(shared).toContain('Cu&lt;Mn，水分&lt;5%');
});

test('a copy keeps the photos of the first offer; others can not take them, nor take the offer down', () => {
  const [seller, other] = [openTestAccount('member'), openTestAccount('member')];
  const first = publishFrom(form(), seller);
  const copy = { ...form(), photo: first.photos.join() };
  expect(publishFrom(copy, seller).photos).toEqual(first.photos);
  // Three addresses, so the count would suffice if foreign ones were accepted; the error shows
  // that they were dropped.
  expect(() => publishFrom({ ...copy, photo: 'http://elsewhere/a.png,'.repeat(3) }, other)).toThrow('图片不能少于三张');
  const session = { id: 'other', accountId: other.id };
  expect(() => goodsSourceActions['goodsSource/delSource.do']({ id: first.id }, session)).toThrow('只能下架自己的货源');
  expect(findGoodsSource(first.id)).toBeDefined();
});
