/*
 * Checks that examples, thicknesses and sizes pair up by position, also where a list is a plain
 * number or absent.
 */
import { examplesOf, sizeLines } from './examples';

/**
 * '≥6,' splits into '≥6' and an empty text, so the second piece has a size but no thickness.
 */
const row = { factoryID: 1, name: '重废', thickness: '≥6,', size: '≤800×600,≤500', describe: '钢板边角,工字钢' };

test('examples and sizes belong together by their places', () => {
  expect(sizeLines(row)).toEqual(['≥6,≤800×600', '≤500']);
  expect(examplesOf(row)).toEqual([
    { text: '钢板边角', thickness: '≥6', size: '≤800×600' },
    { text: '工字钢', thickness: '', size: '≤500' },
  ]);
});

test('a material of one size may have it as a plain figure', () => {
  const figures = JSON.parse('{ "thickness": 6, "size": 800 }');
  expect(sizeLines({ ...row, ...figures })).toEqual(['6,800']);
});

test('where sizes are not told, examples stand alone', () => {
  const bare = { ...row, size: null };
  expect(sizeLines(bare)).toEqual([]);
  expect(examplesOf(bare)[1]).toEqual({ text: '工字钢', thickness: '', size: '' });
  expect(examplesOf({ ...row, describe: undefined })).toEqual([]);
});
