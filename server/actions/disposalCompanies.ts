/*
 * Lets users search companies that dispose of scrap, open their lots and contacts, and monitor up
 * to a fixed number of them. Lists are filtered first, then paged, and only the rows of that page
 * are turned into summaries. Monitoring is kept in monitoredCompanies by company name and account
 * id, and both the summaries and the quota are read from there.
 */
import type { CompanyInfo, CompanySummary, MonitoredCompanyList } from '../../src/pages/disposal/companies/company';
import type { OlderCompanyRow } from '../../src/pages/disposal/companies/AuctionCompanyPage';
import type { DisposalLotSummary } from '../../src/services/lots/lotSummary';
import { type Account, accountOf } from '../users/accounts';
import { type Actions, Failure, loggedIn } from '../action';
import { type DisposalCompany, disposalCompanies, disposalCompanyNamed, findDisposalCompany, lotsOf } from '../data/disposalCompanies';
import { lotRow } from '../disposal/lotRows';
import { monitoredCompanies } from '../users/marks';
import { tell } from '../users/messages';
import { pageOf } from '../requests/paging';
import { hasRight } from '../memberships/rights';
import { found } from '../requests/search';

/** How many companies a user may monitor. */
const QUOTA = 30;
const EVERYWHERE = '全国';
/**
 * Companies with either status are never opened, whatever rights the user has.
 */
const CLOSED = ['注销', '吊销'];

/**
 * Walks through the known companies and not the marks, so a mark whose company is gone doesn't use
 * up the quota.
 */
const monitoredBy = (account: Account) => disposalCompanies.filter(({ name }) => monitoredCompanies.has(name, account.id));

/** Visitors are asked to log in before it comes to rights. */
const summaryFor = (account: Account | undefined) => (company: DisposalCompany): CompanySummary => {
  // isShow is true for a visitor, who meets the login first, but an account also needs the
  // 'disposal' right.
  const { id, name, province, city, openStatus } = company;
  return {
    id,
    name,
    province,
    city,
    openStatus,
    isSubscribe: monitoredCompanies.has(name, account?.id),
    isShow: !CLOSED.includes(openStatus) && (!account || hasRight(account, 'disposal')),
  };
};

/** Whether a company is in the region that the menu sends: "江苏", or "江苏,苏州". */
function isIn(region: unknown) {
  // "江苏,苏州" asks for both parts, "江苏" leaves city undefined and takes the whole province, and an
  // empty region or 全国 lets every company through.
  const [province, city] = String(region ?? '').split(',');
  return (company: DisposalCompany) =>
    !province || province === EVERYWHERE || (company.province === province && (!city || company.city === city));
}

function companyBy(id: unknown): DisposalCompany {
  const company = findDisposalCompany(id);
  if (!company) throw new Failure('该企业不存在');
  return company;
}

export const disposalCompanyActions: Actions = {
  'disposalNew/getCompanies.do': ({ keyWord, region, ...paging }, session): CompanySummary[] => {
    // The region is applied before the keyword, and paging comes last, so pages count only
    // matching companies.
    const there = disposalCompanies.filter(isIn(region));
    return pageOf(found(there, ({ name }) => [name], keyWord), paging).map(summaryFor(accountOf(session)));
  },

  'disposalNew/getCompanyInfo.do': ({ id, ...paging }): CompanyInfo => {
    const company = companyBy(id);
    // Companies without a registration record fall back to place and status, so info is filled
    // either way.
    const { registration, contacts, province, city, openStatus } = company;
    return {
      list: pageOf(lotsOf(company), paging).map(lotRow),
      info: registration ?? { province, city, openStatus },
      contacts: contacts.map(({ name, tel }) => ({ contactName: name, sms: tel })),
    };
  },

  'disposalNew/getCompanyArticle.do': ({ id, ...paging }): DisposalLotSummary[] =>
    pageOf(lotsOf(companyBy(id)), paging).map(lotRow),

  /** A single capital letter stands for the names that begin with its sound. */
  'disposal/queryCompany.do': ({ keyword, ...paging }): OlderCompanyRow[] => {
    // "B" selects by the stored letter, while "b" or "BA" is searched for in the names.
    const rows = /^[A-Z]$/.test(String(keyword ?? ''))
      ? disposalCompanies.filter(({ letter }) => letter === keyword)
      : found(disposalCompanies, ({ name }) => [name], keyword);
    return pageOf(rows, paging).map(({ name }) => ({ company: name }));
  },

  'disposalNew/getSubCompanies.do': loggedIn((body, session): MonitoredCompanyList => {
    const account = accountOf(session)!;
    const own = monitoredBy(account);
    // The count covers all monitored companies, not just this page: with 12 of them, subCount is
    // 18.
    return { list: pageOf(own, body).map(summaryFor(account)), count: own.length, subCount: QUOTA - own.length };
  }),

  'disposalNew/setSubByCompany.do': loggedIn(({ company: name }, session) => {
    const account = accountOf(session)!;
    if (!hasRight(account, 'disposal')) throw new Failure('开通处置会员后可监控企业');
    const company = disposalCompanyNamed(name);
    if (!company) throw new Failure('该企业不存在');
    // Read before the toggle, which flips the state; the quota check and the reply both depend on
    // the earlier value.
    const isMonitored = monitoredCompanies.has(name, account.id);
    // The quota applies only when adding, so a user who already has 30 can still stop monitoring
    // one.
    if (!isMonitored && monitoredBy(account).length >= QUOTA) {
      throw new Failure(`您最多可监控${QUOTA}家企业，请先取消监控其他企业`);
    }
    monitoredCompanies.toggle(name, account.id);
    if (isMonitored) return '已取消监控';
    // A new follower is told at once of the first lot that lotsOf gives; a company without lots
    // sends no message.
    const [newest] = lotsOf(company);
    if (newest) tell(account.id, `您监控的企业“${name}”发布了新项目：${newest.title}`);
    return '监控成功';
  }),
};
