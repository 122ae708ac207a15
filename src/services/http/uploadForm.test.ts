import type { FormFile } from '@/native/storage/formFile';
import { globals } from '@/base/globals';

import { toFormData } from './uploadForm';

const mockFiles: FormFile[] = [];
jest.mock('@/native/storage/formFile', () => ({
  appendFile: async (_form: unknown, _field: string, file: FormFile) => mockFiles.push(file),
}));
jest.mock('@/services/sharing/handOffs', () => ({ convertMovToMp4: async () => 'file:///tmp/171.mp4' }));

beforeEach(() => (mockFiles.length = 0));

test.each<[Parameters<typeof toFormData>[0], FormFile[]]>([
  [undefined, []],
  [{ mime: 'image/png' }, []],
  [{ path: 'file:///a/b.jpg' }, [{ uri: 'file:///a/b.jpg', type: 'jpg', name: 'b.jpg' }]],
  [
    [{ path: '/a/视 频.mp4' }, [{ path: '/c.png', mime: 'image/png' }, { path: '/d.png' }]],
    [
      { uri: '/a/视 频.mp4', type: 'video/mp4', name: '%E8%A7%86%20%E9%A2%91.mp4' },
      { uri: '/c.png', type: 'image/png', name: 'c.png' },
    ],
  ],
])('%j becomes %j', async (files, parts) => {
  await toFormData(files);
  expect(mockFiles).toEqual(parts);
});

test('an iPhone converts its own videos first', async () => {
  const video = { path: '/a/b.MOV' };
  await toFormData(video);
  globals.__IS_ANDROID__ = false;
  await toFormData(video);
  globals.__IS_ANDROID__ = true;
  expect(mockFiles).toEqual([
    { uri: '/a/b.MOV', type: 'MOV', name: 'b.MOV' },
    { uri: 'file:///tmp/171.mp4', type: 'MOV', name: '171.mp4' },
  ]);
});
