/*
 * Serves the company lists of two sections, a list of equipment makers, and the filters offered
 * above the first two. The section lists are built once when the module loads, with each company
 * already matched to the ids of the varieties it sells. A request then only compares those ids and
 * the kind with what was picked, searches by keyword and cuts out a page. The ids in a filter
 * reply are the ones that come back as channelID and categoryID, so both have to be drawn from the
 * same varieties and kinds.
 */
import type { SectionCompany } from '../../src/pages/commodity/companies/company';
import type { CompanyFilters } from '../../src/pages/commodity/companies/companyFilters';
import type { EquipmentMaker } from '../../src/pages/commodity/companies/BxgEquipmentMakerPage';
import type { Actions } from '../action';
import { findChannel } from '../data/commodities';
import { companiesIn, type Company } from '../data/companies';
import { pageOf } from '../requests/paging';
import { contactsFor } from '../memberships/contacts';
import { found } from '../requests/search';

const FERRO_ALLOYS = 52;
const MINOR_METALS = 9;

/** The kinds of ferro-alloy companies by their ids. */
const KINDS = { 1: '生产', 2: '贸易' } as const;
type Kind = keyof typeof KINDS;

type Listed = { company: Company; channelIDs: number[]; categoryID: Kind };

const varietiesOf = (channel: number) => findChannel(channel)!.varieties;

/** "锑锭" of "1#锑锭". */
const nameOf = (grade: string) => grade.replace(/^\d#|\d+%?$/g, '');

/** Every company stands under the varieties of its section that it sells. */
const listed = (companies: Company[], channel: number, categoryID: Kind): Listed[] =>
  companies.map((company) => ({
    company,
    channelIDs: varietiesOf(channel)
      .filter(({ name, grades }) => [name, ...Object.keys(grades).map(nameOf)].some((goods) => company.sells.includes(goods)))
      .map(({ id }) => id),
    categoryID,
  }));

const ferroAlloys = [
  ...listed(companiesIn('alloy'), FERRO_ALLOYS, 1),
  ...listed(companiesIn('alloyTrade'), FERRO_ALLOYS, 2),
];
/**
 * These companies are all listed as kind 2, so a request for categoryID 1 finds none of them.
 */
const minorMetals = listed(companiesIn('minorMetals'), MINOR_METALS, 2);

const channelsOf = (channel: number) => varietiesOf(channel).map(({ id, name }) => ({ channelName: name, channelID: id }));

function companyPage(rows: Listed[], body: Record<string, unknown>): SectionCompany[] {
  // A filter that is missing, empty or 0 lets every row pass. Both sides are compared as text, so
  // "2" from a request matches the number 2. A company with no matching variety has no ids here
  // and shows up only while no channel is picked.
  const fits = (wanted: unknown, ...own: unknown[]) => !wanted || own.map(String).includes(String(wanted));
  const wanted = rows.filter(
    ({ company, channelIDs, categoryID }) =>
      fits(body.channelID, ...channelIDs) && fits(body.categoryID, categoryID) && fits(body.provice, company.province),
  );
  // The index counts rows within the page, not within the whole list, so the sixth and twelfth
  // rows of a page come without a photo.
  return pageOf(found(wanted, ({ company }) => [company.name, company.sells], body.keyword), body).map(
    ({ company: { id, name, address, photos }, categoryID }, index) => ({
      corpID: id,
      corpName: name,
      type: KINDS[categoryID],
      address,
      corpPhoto: index % 6 === 5 ? null : photos[0],
    }),
  );
}

export const sectionCompanyActions: Actions = {
  'index/queryAttribute.do': (): CompanyFilters => ({
    channel: channelsOf(FERRO_ALLOYS),
    category: Object.entries(KINDS).map(([id, categoryName]) => ({ categoryName, categoryID: Number(id) })),
  }),
  'index/corpByVeraroda.do': (body) => companyPage(ferroAlloys, body),

  'index/queryAttributeByXjs.do': (): CompanyFilters => ({ channel: channelsOf(MINOR_METALS) }),
  'index/corpByXjs.do': (body) => companyPage(minorMetals, body),

  'index/shebeiByFBxg.do': (body, session): EquipmentMaker[] =>
    pageOf(found(companiesIn('maker'), ({ name, sells }) => [name, sells], body.keyword), body).map((maker) => ({
      id: maker.id,
      type: 'sell',
      corpName: maker.name,
      products: maker.sells,
      sms: `${maker.contacts[0].name} ${contactsFor(maker, session)[0]?.tel ?? '****'}`,
      corpPhoto: maker.photos[0],
    })),
};
