import { companiesIn, findCompany, type Company } from '../data/companies';
import type { Page } from './index';
import { escapeHtml, layout } from './layout';

const STYLE = '.shop { display: flex; gap: 12px; align-items: center } .shop img { width: 56px; height: 56px; border-radius: 8px }';

const MOST = 20;

const call = ({ contacts }: Company, label: string) => `<a href="tel:${escapeHtml(contacts[0].tel)}">${label}</a>`;

const card = (company: Company) => `<div class="card shop"><img src="${company.logo}" alt="">
  <div><b>${escapeHtml(company.name)}</b><p class="quiet">${escapeHtml(company.sells)}</p>${call(company, '联系商家')}</div></div>`;

const shops =
  (title: string, companies: () => Company[]): Page =>
  (query) =>
    layout({ title, query, style: STYLE, body: companies().slice(0, MOST).map(card).join('') });

/** What one company says of itself. */
const company: Page = (query) => {
  const found = findCompany(query.get('id'));
  if (!found) return layout({ title: '企业介绍', query, body: '<p>该企业暂未入驻</p>' });
  const { name, address, buys, sells, capacity } = found;
  return layout({
    title: name,
    query,
    style: STYLE,
    body: `${card(found)}<div class="card"><p>地址：${escapeHtml(address)}</p><p>收购：${escapeHtml(buys)}</p>
      <p>供应：${escapeHtml(sells)}</p><p>月处理能力：${capacity}吨</p></div>`,
  });
};

const COMPANY = '/data2/company.html';

export const companyPage = (id: number) => `@origin${COMPANY}?id=${id}`;

export const shopPages: Record<string, Page> = {
  /** Those who trade in alloys and small metals. */
  '/jindiao': shops('金铺', () => [...companiesIn('alloy'), ...companiesIn('minorMetals')]),
  '/data2/bases.html': shops('基地直供', () => companiesIn('yard')),
  [COMPANY]: company,
};
