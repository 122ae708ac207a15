/*
 * Serves three pages around the service itself: contact details, a feedback form and the company's
 * licences. Each is a function from the query to HTML that hands its body to layout, which adds
 * the frame and the font size. The feedback page plays two parts under one path, showing the form
 * until a text arrives in the query and thanks after that.
 */
import { specialist } from '../users/accounts';
import type { Page } from './index';
import { backLink, escapeHtml, layout } from './layout';

const CARDS = '.card h2 { margin-top: 0 } textarea { width: 100%; margin: 0 0 10px; padding: 10px; border: 1px solid #d5d9e2; border-radius: 8px; font: inherit }';

const about: Page = (query) =>
  layout({
    title: '关于软件',
    query,
    style: CARDS,
    body: `${backLink(query)}<h1>关于泽沃资讯</h1>
      <div class="card"><p>泽沃资讯为废钢、有色、不锈钢、铁合金等大宗金属行业的贸易商、钢厂、料场和回收企业提供每日价格、行业新闻、研究报告和交易信息。</p></div>
      <div class="card"><h2>联系我们</h2><p>客服专员：${specialist.name}</p><p>电话：${specialist.tel}</p><p>服务时间：工作日 8:30–17:30</p></div>`,
  });

const LONGEST = 500;

/** Takes what the user writes and says so. */
const feedback: Page = (query) => {
  // Trimming comes before the cut, so outer blanks don't use up the 500 characters. A text of
  // blanks alone becomes empty, and the form is shown again.
  const text = query.get('text')?.trim().slice(0, LONGEST);
  if (text) console.log(`Feedback: ${text}`);
  // A form sent by GET replaces the whole query, so the font size travels along as a hidden field.
  // Without a "c" it is 16, the size that layout falls back to as well.
  const font = escapeHtml(query.get('c') ?? '16');
  return layout({
    title: '意见反馈',
    query,
    style: CARDS,
    body: `${backLink(query)}<h1>意见反馈</h1>${
      text
        ? '<div class="card"><p>感谢您的反馈，我们会尽快处理。</p></div>'
        : `<form class="card"><input type="hidden" name="c" value="${font}">
            <textarea name="text" rows="6" maxlength="${LONGEST}" required placeholder="请写下您的意见或建议"></textarea>
            <button>提交</button></form>`
    }`,
  });
};

const LICENCES = [
  ['营业执照', '统一社会信用代码 91320000MA00000000'],
  ['增值电信业务经营许可证', '苏B2-20260000'],
  ['互联网信息服务备案', '苏ICP备00000000号'],
];

const licences: Page = (query) =>
  layout({
    title: '经营证照公示',
    query,
    style: CARDS,
    body: LICENCES.map(
      ([name, number]) => `<div class="card"><h2>${name}</h2><p>${number}</p><p class="quiet">示例信息</p></div>`,
    ).join(''),
  });

export const aboutPages: Record<string, Page> = {
  '/data2/common/about.do': about,
  '/data2/common/feedback.do': feedback,
  '/data2/record.html': licences,
};
