import type { OfferContact } from '../../src/pages/commodity/companies/IronPrice';
import type { OreOffer } from '../../src/pages/commodity/companies/OreOfferRow';
import type { Actions } from '../action';
import { companiesIn, findCompany } from '../data/companies';
import { person } from '../data/people';
import { pageOf } from '../requests/paging';
import { found } from '../requests/search';

const GOODS: [name: string, describe: string][] = [
  ['PB粉', '品位61.5%，港口现货，车板含税价面议'],
  ['巴混', '品位62.5%，可分批提货，支持过磅结算'],
  ['超特粉', '品位56.5%，大船整船或拆零均可'],
  ['国产精粉', '品位66%干基，矿山直供，按化验结算'],
  ['PB块', '品位62.5%，低返粉，现货充足'],
];

const offers = companiesIn('ore').flatMap(({ id, shortName }, company) =>
  [0, 2, 3].map((step): OreOffer => {
    const [name, describe] = GOODS[(company + step) % GOODS.length];
    return { name, factoryName: shortName, describe: `${3 + ((company * 5 + step) % 12)}万吨，${describe}`, factoryCorpId: id };
  }),
);

/** Some companies have one person for calls, most have several, a few nobody. */
function contactsOf(corpId: unknown): OfferContact[] {
  const company = findCompany(corpId);
  if (!company) return [];
  const people = [...company.contacts, person(company.id % 900)].slice(0, [2, 1, 3, 2, 1, 0][company.id % 6]);
  return people.map(({ name, tel }) => ({ name, corpSms: tel }));
}

export const oreOfferActions: Actions = {
  'index/labelName.do': () => GOODS.map(([label]) => ({ label })),

  'index/resourceOffer.do': (body) => {
    const wanted = offers.filter(({ name }) => !body.label || name === body.label);
    return pageOf(found(wanted, ({ name, factoryName }) => [name, factoryName], body.companyName), body);
  },

  'index/getSms.do': ({ factoryCorpId }) => contactsOf(factoryCorpId),
};
