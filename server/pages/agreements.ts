/*
 * Turns legal texts held as data into pages. The curried `page` takes an agreement when the module
 * loads and gives back the function that later answers requests, so texts and markup stay apart. A
 * new agreement needs a constant and a path.
 */
import type { Page } from './index';
import { backLink, layout } from './layout';

/**
 * In each section the first string is the heading and the rest are paragraphs; the section on
 * accounts, for example, has two of them.
 */
type Agreement = { title: string; sections: [heading: string, ...paragraphs: string[]][] };

const USER: Agreement = {
  title: '用户服务协议',
  sections: [
    ['一、服务内容', '泽沃资讯为废钢及大宗金属行业的用户提供行情价格、新闻资讯、处置信息、供求信息等服务。具体服务内容以应用内实际提供的为准。'],
    ['二、账号使用', '您可以使用手机号码注册账号。请妥善保管账号和密码，因保管不善造成的损失由您自行承担。', '同一账号同一时间只能在一台设备上使用。'],
    ['三、信息发布', '您发布的供求、处置等信息应当真实、合法、有效。对于虚假或者违法的信息，平台有权删除并暂停相关账号的使用。'],
    ['四、价格数据', '应用内的价格数据仅供参考，不构成任何交易或者投资建议。未经书面许可，不得复制、转载或者用于商业用途。'],
    ['五、协议变更', '平台可能根据业务需要修改本协议。修改后的协议将在应用内公布，您继续使用即表示接受。'],
  ],
};

const PRIVACY: Agreement = {
  title: '隐私政策',
  sections: [
    ['一、我们收集的信息', '为了完成注册和登录，我们会收集您的手机号码。经您同意后，我们会读取设备型号、系统版本和应用版本，用于保障账号安全。'],
    ['二、位置信息', '当您查看附近的货源、基地或者选择地址时，我们会请求您的位置权限。您可以拒绝，这不影响其他功能的使用。'],
    ['三、相机与相册', '当您发布信息、更换头像或者实名认证时，我们会请求使用相机或者相册。'],
    ['四、信息的共享', '除法律法规要求或者征得您的同意外，我们不会向第三方提供您的个人信息。'],
    ['五、您的权利', '您可以在“我的-设置”中更正资料、撤回授权或者注销账号。'],
  ],
};

const MEMBER: Agreement = {
  title: '会员服务协议',
  sections: [
    ['一、会员权益', '会员可以在有效期内查看相应栏目的全部价格、历史走势和研究报告。'],
    ['二、会员费用', '会员费用以购买页面显示的价格为准，支付成功后立即生效。'],
    ['三、到期与续费', '会员到期后权益自动终止，续费后恢复。我们会在到期前提醒您。'],
    ['四、发票', '如需发票，请联系您的客服专员。'],
  ],
};

/**
 * Headings and paragraphs go into the HTML as they stand, without escaping, so a "<" or "&" in
 * these texts would be read as markup.
 */
const page =
  ({ title, sections }: Agreement): Page =>
  (query) =>
    layout({
      title,
      query,
      style: 'body { background: white }',
      body: `${backLink(query)}<h1>${title}</h1><p class="quiet">更新日期：2026年1月1日</p>${sections
        .map(([heading, ...texts]) => `<h2>${heading}</h2>${texts.map((text) => `<p>${text}</p>`).join('')}`)
        .join('')}`,
    });

/**
 * Both privacy paths show the same text, so a change to PRIVACY reaches both.
 */
export const agreementPages: Record<string, Page> = {
  '/data2/agreement.jsp': page(USER),
  '/data2/privacy.html': page(PRIVACY),
  '/data2/privacy2.html': page(PRIVACY),
  '/data2/member.html': page(MEMBER),
};
