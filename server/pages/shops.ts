/*
 * Shows companies as cards, either many in a list or one with its details. The lists and the
 * single page share the card, which asks contactsFor with the session whether this visitor may see
 * a telephone link. What companies say of themselves is escaped before it enters the HTML.
 */
import { companiesIn, findCompany, type Company } from '../data/companies';
import type { Session } from '../http/session';
import { contactsFor } from '../memberships/contacts';
import type { Page } from './index';
import { escapeHtml, layout } from './layout';

const STYLE = '.shop { display: flex; gap: 12px; align-items: center } .shop img { width: 56px; height: 56px; border-radius: 8px }';

/**
 * The cut comes after the groups are joined: with 15 alloy traders, only the first 5 of the minor
 * metals still fit.
 */
const MOST = 20;

function call(company: Company, session: Session): string {
  // Only the first contact is used; an empty list gives the hint about membership instead of a
  // link.
  const [contact] = contactsFor(company, session);
  return contact ? `<a href="tel:${escapeHtml(contact.tel)}">联系商家</a>` : '<p class="quiet">开通会员后即可联系</p>';
}

const card = (company: Company, session: Session) => `<div class="card shop"><img src="${company.logo}" alt="">
  <div><b>${escapeHtml(company.name)}</b><p class="quiet">${escapeHtml(company.sells)}</p>${call(company, session)}</div></div>`;

/**
 * Takes a function rather than a list, so the companies are fetched anew for each request.
 */
const shops =
  (title: string, companies: () => Company[]): Page =>
  (query, session) =>
    layout({ title, query, style: STYLE, body: companies().slice(0, MOST).map((one) => card(one, session)).join('') });

/** What one company says of itself. */
const company: Page = (query, session) => {
  const found = findCompany(query.get('id'));
  if (!found) return layout({ title: '企业介绍', query, body: '<p>该企业暂未入驻</p>' });
  const { name, address, buys, sells, capacity } = found;
  return layout({
    title: name,
    query,
    style: STYLE,
    body: `${card(found, session)}<div class="card"><p>地址：${escapeHtml(address)}</p><p>收购：${escapeHtml(buys)}</p>
      <p>供应：${escapeHtml(sells)}</p><p>月处理能力：${capacity}吨</p></div>`,
  });
};

/**
 * Shared by the route and companyPage, so that links to a company keep leading to its page.
 */
const COMPANY = '/data2/company.html';

export const companyPage = (id: number) => `@origin${COMPANY}?id=${id}`;

export const shopPages: Record<string, Page> = {
  /** Those who trade in alloys and small metals. */
  '/jindiao': shops('金铺', () => [...companiesIn('alloy'), ...companiesIn('minorMetals')]),
  '/data2/bases.html': shops('基地直供', () => companiesIn('yard')),
  [COMPANY]: company,
};
