import { openTestAccount } from '../users/accounts';
import type { Session } from '../http/session';
import { keepFile } from '../media/uploads';
import { actions } from '.';

const OFFER = { type: 'sell', title: '铜米二十吨', content: '现货', quantity: '20', unit: '吨', tradeAddress: '江苏,无锡 江阴市' };

function seller() {
  const session = { accountId: openTestAccount('member').id } as Session;
  return (action: string, body: object): any => actions.get(action)!(body, session);
}

test('a post without a variety stands on the board with its photos, and among the posts of its seller alone', () => {
  const [ask, askOther] = [seller(), seller()];
  const photo = keepFile(Buffer.from('photo'), 'jpg', 'image/jpeg');
  ask('disposal/saveSupplyAndDemand.do', { ...OFFER, photo: photo.replace('@origin', '') });

  const [{ sellID, title }] = askOther('disposal/queryListSell.do', { type: 'sell' });
  expect(title).toBe(OFFER.title);
  expect(askOther('disposal/detail.do', { id: sellID, type: 'sell' }).content).toContain(`<img src="${photo}">`);

  const approved = { type: 'sell', status: 1 };
  expect(ask('disposal/supplyAndDemandList.do', approved)).toMatchObject([{ title }]);
  expect(askOther('disposal/supplyAndDemandList.do', approved)).toEqual([]);
});

test('a post is found under the variety that was chosen for it', () => {
  const ask = seller();
  const vid = ask('disposal/getVarietyNew.do', {})[0].values[0].id;
  ask('disposal/saveSell.do', { ...OFFER, title: '旧设备一台', vid });
  expect(ask('disposal/queryListSell.do', { type: 'sell', vid })[0].title).toBe('旧设备一台');
});

test.each([
  [{ title: '废'.repeat(241) }, '标题不能超过240字'],
  [{ price: '9'.repeat(24) }, '价格只能是'],
  [{ quantity: '-5' }, '总量只能是'],
])('refuses what no form means: %#', (fields, problem) => {
  expect(() => seller()('disposal/saveSell.do', { ...OFFER, ...fields })).toThrow(problem);
});
