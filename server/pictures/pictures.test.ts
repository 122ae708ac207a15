/*
 * Checks that sample texts lead to the expected photo, that no listed goods or posts fall to
 * 'yard', and that the file of every view of every photo exists.
 */
import { existsSync } from 'node:fs';

import { circlePosts } from '../data/circles/posts';
import { goodsSources } from '../data/goodsSources';
import { lots } from '../data/lots';
import { photoFile, PHOTOS, viewsOf } from './photos';
import { subjectOf } from './subjects';

test.each([
  ['汽车轮毂，已去铅块，送到价面议', 'wheels'],
  ['无锡走了一圈，废纸报1530元/吨', 'paper'],
  ['20CrMnTi齿轮坯边料，304元起', 'sheets'],
  ['304冷轧卷尾料，厚度0.8-2mm', 'coils'],
  ['成都：废旧电机铜线12吨', 'copper'],
  ['报废货车驾驶室压块，手续齐全', 'cars'],
  ['江苏三家电炉厂采购策略深度调查', 'pour'],
  ['【湛江硇洲钢铁】超特粉采购价', 'ore'],
  ['整条水泥生产线', 'kiln'],
  ['一线基地走访：到货量下降背后', 'yard'],
])('%s: the photo shows %s', (words, photo) => {
  expect(subjectOf(words)).toBe(photo);
});

test('whatever is on offer has a photo that shows such goods', () => {
  const offers = [...lots.map(({ ware }) => ware.name), ...goodsSources.map(({ content }) => content), ...circlePosts.map(({ title }) => title)];
  // The Set drops repeats, and comparing with an empty list makes a failure print the very texts
  // that got 'yard'.
  expect([...new Set(offers.filter((words) => subjectOf(words) === 'yard'))]).toEqual([]);
});

test('all photos are there', () => {
  // Views are numbered from 0 up to viewsOf(photo) - 1.
  const files = PHOTOS.flatMap((photo) => Array.from({ length: viewsOf(photo) }, (_, view) => photoFile(photo, view)));
  expect(files.filter((file) => !existsSync(file))).toEqual([]);
});
