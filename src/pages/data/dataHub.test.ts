/*
 * Checks the arithmetic of the vote pies and the two forms in which a channel's filters arrive.
 */
import { voteWedges } from './dataHub';
import { filtersOf } from './policyChannels';

/**
 * The items have no colour, so the spare ones are used; the radius is 50.
 */
const wedges = (...counts: number[]) =>
  voteWedges(counts.map((itemNumber, itemID) => ({ itemID, voteID: 1, itemTitle: '', itemNumber })), 50);

test('votes share a disc, and nobody has a share of no votes', () => {
  expect(wedges(1, 1, 2).map(({ percent }) => percent)).toEqual(['25.0%', '25.0%', '50.0%']);
  // The first two wedges use up half a turn, so the third runs from the centre at 50,50 to the
  // bottom edge at 50,100.
  expect(String(wedges(1, 1, 2)[2].d)).toMatch(/^M50 50L50\.?\d* 100A/);
  for (const { percent, d, color } of wedges(0, 0)) {
    expect([percent, String(d)]).toEqual(['0.0%', '']);
    expect(color).toMatch(/^#[0-9A-F]{6}$/);
  }
});

test('a channel is filtered by its categories, or by groups of them', () => {
  const [one, other] = [{ categoryID: 1, categoryName: '财税' }, { categoryID: 2, categoryName: '周报' }];
  // The empty group yields no filter, so the second channel has one.
  const navigation = { 政策法规: [one], 市场报告: { 废钢: [one, other], 空: [] } };
  expect(filtersOf(navigation, 0)).toEqual([{ label: '财税', categories: [{ id: 1, title: '财税' }], isGroup: false }]);
  expect(filtersOf(navigation, 1).map(({ label, categories }) => [label, categories.length])).toEqual([['废钢', 2]]);
  expect(filtersOf(navigation, 2)).toEqual([]);
  expect(filtersOf(null, 0)).toEqual([]);
});
