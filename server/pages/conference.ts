/*
 * Shows the programme, fee and telephone number of a conference. The date is worked out at each
 * request, by asking daysAgo for minus thirty days.
 */
import { daysAgo } from '../data/calendar';
import type { Page } from './index';
import { layout } from './layout';

/**
 * Pairs of time and content, shown in this order; both go into the HTML unescaped.
 */
const PROGRAMME = [
  ['上午', '废钢供需与价格展望 · 钢厂采购负责人对话'],
  ['下午', '有色再生分会场 · 不锈钢分会场 · 设备展示'],
  ['次日', '走访张家港、江阴加工基地'],
];

/** The yearly meeting of the trade; its day is never past. */
const conference: Page = (query) =>
  layout({
    title: '全国再生资源大会',
    query,
    body: `<h1>全国再生资源大会</h1><p class="quiet">苏州国际会议中心 · ${daysAgo(-30)} · 报名进行中</p>
      <div class="card"><h2>会议日程</h2>${PROGRAMME.map(([time, what]) => `<p><b>${time}</b>　${what}</p>`).join('')}</div>
      <div class="card"><h2>参会费用</h2><p>早鸟票 1280 元/人，含会议资料与两日午餐；泽沃会员免费一席。</p></div>
      <a class="button" href="tel:021-60000000">电话报名</a>`,
  });

export const conferencePages: Record<string, Page> = { '/data2/conference.html': conference };
