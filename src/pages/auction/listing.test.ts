/*
 * Pins down who may call and how a listing's contacts become sections, where null and an empty
 * array mean different things.
 */
import { auctionContacts, hasRight, tradeContacts } from './listing';

// The comparison is strict, so the string '1' gives no right.
test('levels 0 and 1 may call, of resources only 1', () => {
  expect([0, 1, 9, '1', null].map((level) => hasRight(level))).toEqual([true, true, false, false, false]);
  expect([0, 1].map((level) => hasRight(level, true))).toEqual([false, true]);
});

// A trade listing without czSms gives null even if it has contacts; an auction gives null only
// when both of its lists are missing.
test('no number to call differs from a list without contacts', () => {
  const title = '标题';
  const contact = { name: '某厂', contactName: '王', sms: '1' };
  expect(tradeContacts({ title, ownerContacts: [contact] })).toBeNull();
  expect(tradeContacts({ title, czSms: '1' })).toEqual([]);
  expect(tradeContacts({ title, czSms: '1', ownerContacts: [contact] })).toEqual([
    { role: '业主公司', name: '某厂', contacts: [contact] },
  ]);

  expect(auctionContacts({ title })).toBeNull();
  expect(auctionContacts({ title, ownerContacts: [] })).toEqual([]);
  const groups = { ownerContacts: [{ name: '某厂', companyContacts: null }], agencyContacts: [{ name: '某行', companyContacts: [contact] }] };
  expect(auctionContacts({ title, ...groups })).toEqual([
    { role: '业主公司', name: '某厂', contacts: [] },
    { role: '代理公司', name: '某行', contacts: [contact] },
  ]);
});
