/*
 * Checks the variety filter of the ferro-alloy company list against what the companies say they
 * sell. For each channel in the filter reply, the list asked for by its id must equal, order
 * included, the companies of the unfiltered list whose sells text names it.
 */
import type { SectionCompany } from '../../src/pages/commodity/companies/company';
import type { CompanyFilters } from '../../src/pages/commodity/companies/companyFilters';
import { findCompany } from '../data/companies';
import { actions } from '.';

test('ferro-alloy companies stand under each variety that they say they sell', () => {
  const ask = <Reply>(action: string, body = {}) => actions.get(action)!(body, { id: 'alloys' }) as Reply;
  const found = (channelID?: number) => ask<SectionCompany[]>('index/corpByVeraroda.do', { page: 1, pageSize: 90, channelID }).map(({ corpID }) => findCompany(corpID)!);
  const all = found();
  for (const { channelID, channelName } of ask<CompanyFilters>('index/queryAttribute.do').channel!) {
    const sellers = all.filter(({ sells }) => sells.includes(channelName!));
    expect([channelName, sellers.length > 0]).toEqual([channelName, true]);
    expect(found(Number(channelID))).toEqual(sellers);
  }
});
