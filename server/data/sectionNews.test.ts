/*
 * Checks that the channel icons have unique ids and that each leads to news of its section.
 */
import { findChannel } from './commodities';
import { channelIcons } from './home/channelIcons';
import { newsOfEntry, tradingSection } from './sectionNews';

test('every entry of a section has news of that section', () => {
  const entries = [...channelIcons.values()].flat();
  // Lookups take the first entry with an id, so a repeated id would hide the later one.
  expect(new Set(entries.map(({ id }) => id)).size).toBe(entries.length);
  for (const { id, pid } of entries) {
    const news = newsOfEntry(id);
    const { name } = findChannel(tradingSection(pid))!;
    expect([id, news.length > 5, news.some(({ channel }) => channel === name)]).toEqual([id, true, true]);
  }
});
