/*
 * Serves two pages about a lot, which both find it by the `id` in the query. One is the
 * registration form of the bidding platform, the other the page behind a shared link. An unknown
 * lot gets a short notice in either case.
 */
import { findLot, stateOf } from '../data/lots';
import type { Page } from './index';
import { escapeHtml, layout } from './layout';

const PATH = '/bidding/apply';
/**
 * Shares PATH with the page table below, so the exported address and the served path can't drift
 * apart.
 */
export const BIDDING_PLATFORM = `@origin${PATH}`;

/**
 * Without preventDefault the browser would load the page anew with an empty query, since the
 * inputs have no names, and the lot's id would be lost. The handler is a `function` because `this`
 * must be the form that it replaces.
 */
const SCRIPT = `document.querySelector('form')?.addEventListener('submit', function (event) {
  event.preventDefault();
  this.outerHTML = '<p>报名信息已提交，请等待平台审核，审核结果将以短信通知。</p>';
});`;

const field = (name: string, type = 'text') =>
  `<p><label>${name}<br><input type="${type}" required style="width:100%;padding:9px;font:inherit"></label></p>`;

/** Where bidders register: the platform of somebody else, which the service only leads to. */
const registration: Page = (query) => {
  const lot = findLot(query.get('id'));
  // An ended lot is answered like an unknown one, so a form appears only while the lot has another
  // state.
  if (!lot || stateOf(lot) === '已结束') {
    return layout({ title: '公共资源竞价平台', query, body: '<div class="card">该项目不存在或报名已截止。</div>' });
  }
  return layout({
    title: '公共资源竞价平台',
    query,
    script: SCRIPT,
    body: `<div class="card"><h1>${escapeHtml(lot.title)}</h1><p class="quiet">报名截止：${lot.deadline}</p>
      <form>${field('单位名称')}${field('联系人')}${field('手机号码', 'tel')}<button>提交报名</button></form></div>`,
  });
};

/** What those see who get the link of a lot. */
const lotShare: Page = (query) => {
  const lot = findLot(query.get('id'));
  if (!lot) return layout({ title: '信息不存在', query, body: '<div class="card">该信息不存在或已下架。</div>' });
  // Only the first picture is shown; with an empty list it is undefined and the image is left out.
  const [picture] = lot.pictures;
  return layout({
    title: lot.title,
    query,
    style: 'img { width: 100%; border-radius: 8px }',
    body: `<div class="card"><h1>${escapeHtml(lot.title)}</h1>
      <p class="quiet">${lot.owner.province} ${lot.owner.city}　${lot.updateTime}</p>
      ${picture ? `<p><img src="${picture}" alt=""></p>` : ''}<p>价格：${lot.price}</p>
      <p class="quiet">在泽沃资讯 App 中查看详情并联系对方。</p></div>`,
  });
};

export const biddingPages: Record<string, Page> = {
  [PATH]: registration,
  '/data2/disposalNew/share.do': lotShare,
};
