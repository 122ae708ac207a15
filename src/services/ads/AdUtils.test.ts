import { HttpUtils } from '@/services/http/HttpUtils';
import { globals } from '@/base/globals';

import { AdUtils } from './AdUtils';
import { storage } from '@/services/storage/storage';

const mockFiles = new Set<string>();
jest.mock('@/native/storage/files', () => ({
  deleteFile: async (path: string) => void mockFiles.delete(path),
  fileExists: async (path: string) => mockFiles.has(path),
  downloadStartAd: async (_url: string, name: string) => {
    mockFiles.add(name);
    return name;
  },
}));
jest.mock('@/base/afterTransitions', () => ({ afterTransitions: (action: () => void) => action() }));

const ad = (name: string, rest = {}) => ({ imgUrl: `https://h/${name}`, linkUrl: '', probability: 50, ...rest });
const settled = () => new Promise((resolve) => setTimeout(resolve, 20));
const stored = async () => (await storage.getAllDataForKey('adKey')).map((item) => item.path);

async function refresh(list: unknown): Promise<void> {
  jest.spyOn(HttpUtils, 'post').mockImplementation(async (_action, _params, done) => done(list, null));
  AdUtils.queryStartPage();
  await settled();
}

beforeEach(async () => {
  mockFiles.clear();
  await storage.clearMap();
});

test('a refresh keeps what is still named, drops the rest and fetches what is new', async () => {
  await refresh([ad('a_1_2.jpg'), ad('c.jpg')]);
  expect(await storage.getIdsForKey('adKey')).toEqual(['https://h/a㊀1_2.jpg', 'https://h/c.jpg']);
  await refresh([ad('a_1_2.jpg', { linkUrl: 'yard' }), ad('b.jpg')]);
  expect(await stored()).toEqual(['a_1_2.jpg', 'b.jpg']);
  expect([...mockFiles]).toEqual(['a_1_2.jpg', 'b.jpg']);
  expect((await AdUtils.getStartPageAd('https://h/a㊀1_2.jpg'))?.linkUrl).toBe('yard');
  await refresh([]);
  expect(await stored()).toEqual([]);
});

test('a picture that the system has removed is fetched again', async () => {
  await refresh([ad('a.jpg')]);
  mockFiles.clear();
  expect(await AdUtils.hasAdImage(await AdUtils.getStartPageAd('https://h/a.jpg'))).toBe(false);
  await refresh([ad('a.jpg')]);
  expect([...mockFiles]).toEqual(['a.jpg']);
});

test('the weights decide, as numbers or as text', async () => {
  await refresh([ad('a.jpg', { probability: '30' }), ad('b.jpg', { probability: '50' })]);
  const pick = async (drawn: number) => {
    jest.spyOn(Math, 'random').mockReturnValueOnce((drawn - 1) / 100);
    return (await AdUtils.getRandomStartPageAd())?.path;
  };
  expect([await pick(1), await pick(30), await pick(31), await pick(80), await pick(81)]).toEqual([
    'a.jpg',
    'a.jpg',
    'b.jpg',
    'b.jpg',
    undefined,
  ]);
});

test('the ads of all screens are due after their interval', async () => {
  expect(await AdUtils.canLoadConfig()).toBe(true);
  await AdUtils.saveAdConfig({ interval: 1000 });
  expect(await AdUtils.loadAdConfig()).toBeNull();
  const config = { TInboxAD: { TInboxAD: [ad('a.jpg')] } };
  await AdUtils.saveAdConfig({ config, interval: 60_000 });
  expect(globals.adConfig).toBe(config);
  expect(await AdUtils.canLoadConfig()).toBe(false);
  jest.spyOn(Date, 'now').mockReturnValueOnce(Date.now() + 60_000);
  expect(await AdUtils.canLoadConfig()).toBe(true);
});
