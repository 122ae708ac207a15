import { openTestAccount } from '../users/accounts';
import type { Action } from '../action';
import { companiesIn } from '../data/companies';
import { messagesOf } from '../users/messages';
import { storeFile } from '../media/uploads';
import { applicationActions } from './applications';

test('the owner of a listed base hears who asks it for a price, alone or with its neighbours', () => {
  const [owner, seller] = [openTestAccount('member'), openTestAccount('newcomer')];
  const send = (action: string, body: object, { id }: { id: number }) =>
    (applicationActions[action] as Action)(body, { id: String(id), accountId: id });
  const photo = storeFile(Buffer.from('\x89PNG', 'latin1'))!.replace('@origin', 'http://10.0.0.1:4680');
  const application = { type: 1, corpName: '马鞍山老周废钢', address: '安徽马鞍山江边路1号', sms: '13900000000' };

  expect(() => send('business/saveApply.do', { ...application, license: 'https://elsewhere/a.png' }, owner)).toThrow(
    '请上传您的营业执照',
  );
  send('business/saveApply.do', { ...application, license: photo, images: photo }, owner);
  const [own, ...others] = companiesIn('yard');
  expect(own).toMatchObject({ name: '马鞍山老周废钢', city: '马鞍山', photos: [expect.stringMatching(/^@origin/)] });

  const neighbour = others.find(({ city }) => city === '马鞍山')!;
  const inquiry = { image: photo, quantity: '12', address: '江苏南京鼓楼区', content: '收么?' };
  const heard = () => messagesOf(owner.id).filter(({ text }) => text.includes(seller.sms)).length;
  send('business/saveBaseInquiry.do', { ...inquiry, toCorpID: own.id, sendAll: false }, seller);
  expect(heard()).toBe(1);
  send('business/saveBaseInquiry.do', { ...inquiry, toCorpID: neighbour.id, sendAll: false }, seller);
  expect(heard()).toBe(1);
  send('business/saveBaseInquiry.do', { ...inquiry, toCorpID: neighbour.id, sendAll: true }, seller);
  expect(heard()).toBe(2);
  expect(messagesOf(seller.id)[0].text).toContain(`${neighbour.name}等2家基地`);
});
