import { picture } from '../../pictures';
import { monthAndDay, monthOf } from '../calendar';
import { productsBy } from '../commodities';
import { isInRegion } from '../places';
import { averageParts, madeOf } from '../prices';
import { type ArticleText, heading, onAnyDay, photo, table, text } from './article';

const link = (address: string, label: string) => `<a href="${address}">${label}</a>`;

const linkList = (...links: [address: string, label: string][]) =>
  `<ul>${links.map(([address, label]) => `<li>${link(address, label)}</li>`).join('')}</ul>`;

/** Where heavy scrap is expected next month, from what it costs now: first a little lower, then higher. */
function rangesIn(region: string): string[] {
  const there = productsBy({ varietyId: 1716 }).filter(({ grade, place }) => grade === '重废≥6mm' && isInRegion(place, region));
  const { price } = madeOf(averageParts(there), { id: 0 });
  return [[-30, 10], [-20, 30], [0, 60]].map(([low, high]) => `${price + low}-${price + high}`);
}

/** What the service itself publishes, with links of every kind. */
export const serviceArticles: ArticleText[] = [
  {
    id: 300501,
    title: '资讯功能使用指南：朗读、收藏、分享与评论',
    channel: '企业',
    ...onAnyDay('08:00'),
    factoryID: 1001,
    adLink: '@origin/data2/mall/index.do',
    summary: '一篇文章带您熟悉资讯页的全部功能。',
    body:
      text('资讯页不仅可以看行情，还可以听、可以存、可以聊。点击下面的文字即可体验。') +
      heading('看与听') +
      linkList(
        ['http://tospeak', '朗读本文'],
        ['http://toshare', '分享本文'],
        ['http://Collection/', '收藏本文'],
        ['http://tocomment', '查看评论'],
      ) +
      heading('参与讨论') +
      linkList(
        ['http://replay:30006|佛山金源黄生|80050101', '回复黄生的评论'],
        ['http://praise:80050101|false', '赞黄生的评论'],
      ) +
      heading('更多服务') +
      linkList(
        ['http://zv_news/300301', '阅读本周废钢周评'],
        ['http://zv_mobilepay', '开通手机行情'],
        ['http://mini_program:gh_000000000000', '打开微信小程序'],
        ['http://toSteelDetail', '查看钢厂价格表'],
        ['http://goAdPage/', '积分活动'],
        ['http://tel', '联系客服专员'],
        ['http://toPay', '开通会员'],
        ['http://follow', '关注我们'],
      ) +
      heading('资料下载') +
      linkList(
        ['@origin/documents/price.pdf', '废钢价格单（PDF）'],
        ['@origin/pictures/news/3.jpg', '行情走势图'],
      ),
    picture: picture('news', 3),
  },
  {
    id: 300502,
    title: `全国重点废钢基地采购联系方式（${monthOf(1)}更新）`,
    channel: '企业',
    ...onAnyDay('11:30', 1),
    summary: '收录六家基地的采购电话，点击号码即可拨打。',
    body:
      text('以下为本网核实的部分废钢加工基地采购联系方式，点击号码即可拨打：') +
      table(
        ['基地', '联系人', '电话'],
        [
          ['江阴恒通', '陈经理', 13800000001],
          ['唐山鑫达', '刘经理', 13800000002],
          ['马鞍山顺发', '王经理', 13900005521],
          ['佛山金源', '黄经理', 15900003377],
          ['成都西联', '唐经理', 18600007145],
          ['沈阳北重', '郑经理', 17700006208],
        ],
      ) +
      text('如信息有变，请致电本网编辑部 021-60000000，或发短信至13700004466。'),
  },
  {
    id: 300503,
    title: `会员专享：${monthOf(0, 1)}废钢采购策略与各区域价格预测区间`,
    channel: '废钢',
    ...onAnyDay('16:10'),
    membersOnly: true,
    summary: `分区域给出${monthOf(0, 1)}上、中、下旬的价格预测区间与库存建议。`,
    body:
      text(`${monthOf(0, 1)}废钢市场预计呈现先抑后扬的走势，各区域重废预测区间如下：`) +
      table(['区域', '上旬', '中旬', '下旬'], ['华东', '华北', '华南', '西南'].map((region) => [region, ...rangesIn(region)])) +
      heading('库存建议') +
      text('上旬保持三天以内周转库存，中旬逢低补至七天，下旬视钢厂到货情况兑现利润。'),
    picture: picture('news', 33),
  },
  {
    id: 300504,
    title: '一图看懂：近四个月废钢进出口数据',
    channel: '国际',
    ...onAnyDay('10:00', 2),
    sharedAsImage: true,
    summary: '近四个月累计进口废钢十一万吨，同比增长百分之八。',
    body: photo('news', 12, '数据来源：海关统计') + photo('news', 13, '进口来源地分布'),
    picture: picture('news', 12),
  },
  {
    id: 300505,
    title: '【转载】废旧轮毂鉴别：壁厚<6毫米怎么定级 & 常见骗术',
    channel: '废钢',
    ...onAnyDay('09:25', 5),
    summary: '铝轮毂与钢轮毂如何快速区分？转载自行业论坛。',
    body:
      text(
        '铝轮毂与钢轮毂的区分并不难：磁铁吸得住的是钢，吸不住的多为铝合金；再看重量，同尺寸铝轮毂要轻三分之一左右。',
        '钢轮毂按壁厚定级：6毫米及以上按重废，不足6毫米按轻薄料。',
        '常见骗术是在轮毂内侧灌注水泥增重，过磅前应逐只检查。',
      ) +
      photo('wheels', 40, '成堆的旧轮毂'),
  },
  {
    id: 300506,
    title: '关于系统升级期间行情发布时间调整的通知',
    channel: '企业',
    ...onAnyDay('17:45', 1),
    summary: `${monthAndDay(-2)}至${monthAndDay(-4)}暂停发布现货行情，${monthAndDay(-5)}恢复。`,
    body: text(`${monthAndDay(-2)}至${monthAndDay(-4)}暂停发布现货行情，${monthAndDay(-5)}恢复正常。给您带来不便，敬请谅解。`),
  },
];
