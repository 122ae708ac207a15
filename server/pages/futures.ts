/*
 * Serves a fixed guide to the watch list and a page for a futures broker. The broker is looked up
 * by the `id` in the query, and a notice replaces the page when none is found.
 */
import { findBroker } from '../data/futures/brokers';
import type { Page } from './index';
import { layout } from './layout';

/**
 * The list numbers the steps by their order here.
 */
const STEPS = [
  '登录后，在“期货”页面选择交易所，点击要关注的合约。',
  '在合约页面的右上角点击“加自选”，并确认。',
  '回到“期货”页面，打开“自选”，就能看到关注的合约。',
  '不再关注时，在合约页面点击“删除自选”。',
];

const watchListHelp: Page = (query) =>
  layout({
    title: '怎样添加自选',
    query,
    body: `<h1>怎样添加自选品种</h1><div class="card"><ol>${STEPS.map((step) => `<li>${step}</li>`).join('')}</ol></div>`,
  });

const broker: Page = (query) => {
  const found = findBroker(query.get('id'));
  if (!found) return layout({ title: '期货公司', query, body: '<div class="card">没有这家期货公司。</div>' });
  const { company, introduction } = found;
  return layout({
    title: company!,
    query,
    body: `<h1>${company}</h1><div class="card"><p>${introduction}</p></div>
      <div class="card"><h2>开户需要</h2><ol><li>本人身份证</li><li>本人银行卡</li><li>手写签名照片</li></ol></div>`,
  });
};

/**
 * The index spreads this table into one with the others, where a later entry replaces an earlier
 * one with the same path.
 */
export const futuresPages: Record<string, Page> = {
  '/data2/futures.html': watchListHelp,
  '/data2/futuresBroker.html': broker,
};
