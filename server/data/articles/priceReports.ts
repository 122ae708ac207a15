import { monthAndDay } from '../calendar';
import { picture } from '../../pictures';
import { type ArticleText, heading, table, text } from './article';

type Region = {
  name: string;
  cities: string[];
  heavy: number;
  /** The day's changes, one city after another. */
  changes: number[];
  mood: string;
  outlook: string;
};

const REGIONS: Region[] = [
  {
    name: '华东',
    cities: ['张家港', '江阴', '马鞍山', '合肥', '杭州', '南昌', '济南', '福州'],
    heavy: 2210,
    changes: [-20, 0, -30, 0, -10, 0, -20, 0],
    mood: '贸易商出货积极性一般，基地库存处于中低位，钢厂到货量小幅回落。',
    outlook: '短流程企业亏损面扩大，采购以按需为主，预计明日价格以稳为主，个别厂家窄幅调整。',
  },
  {
    name: '华北',
    cities: ['唐山', '天津', '石家庄', '太原', '包头', '邯郸'],
    heavy: 2180,
    changes: [40, 0, 10, 0, 0, 20],
    mood: '受运输车辆偏紧影响，到货节奏放缓，部分厂家小幅加价吸货。',
    outlook: '成材成交未见明显放量，加价难以持续，预计明日稳中偏强运行。',
  },
  {
    name: '华南',
    cities: ['广州', '佛山', '韶关', '南宁', '柳州', '海口'],
    heavy: 2160,
    changes: [0],
    mood: '近期降雨频繁，露天场地作业受限，料源流通减少，市场多持观望态度。',
    outlook: '降雨影响仍在，供应端难有增量，预计明日以稳为主。',
  },
  {
    name: '西南',
    cities: ['成都', '重庆', '昆明', '贵阳'],
    heavy: 2060,
    changes: [-30, -20, 0, -20],
    mood: '电炉企业错峰生产，废钢日耗下降，厂家压价意愿较强。',
    outlook: '需求偏弱的局面短期难改，预计明日弱势盘整。',
  },
  {
    name: '东北',
    cities: ['沈阳', '鞍山', '长春', '哈尔滨', '大连'],
    heavy: 2120,
    changes: [0, 0, 0, -10, 10],
    mood: '本地产废量平稳，资源外流至华北的数量有所增加。',
    outlook: '南北价差收窄，外流动力减弱，预计明日持稳。',
  },
];

function changeText(change: number): string {
  if (!change) return '平';
  return change > 0 ? `<span style="color:#f00">涨${change}</span>` : `<span style="color:#2aab5a">跌${-change}</span>`;
}

function priceReport(region: Region, index: number): ArticleText {
  const { name, cities, heavy, changes } = region;
  const rows = cities.map((city, at) => {
    const change = changes[at % changes.length];
    const price = heavy + ((at * 37 + index * 11) % 9) * 10 + change;
    return { city, price, change };
  });
  const ups = rows.filter(({ change }) => change > 0).length;
  const downs = rows.filter(({ change }) => change < 0).length;
  const trend = ups > downs ? '稳中有涨' : ups < downs ? '稳中趋弱' : '以稳为主';
  const day = Math.floor(index / 3);
  const title = `${monthAndDay(day)}${name}废钢市场价格行情：${trend}`;
  return {
    id: 300101 + index,
    title,
    channel: '废钢',
    day,
    clock: `1${index % 3}:${20 + index * 5}`,
    summary: `${name}地区废钢市场${trend}。${region.mood}`,
    body:
      text(`今日${name}地区废钢市场${trend}。${region.mood}主要城市不含税价格如下：`) +
      table(
        ['城市', '重废≥6mm', '中废≥4mm', '轻薄料', '涨跌'],
        rows.map(({ city, price, change }) => [city, price, price - 90, price - 260, changeText(change)]),
      ) +
      text('<span style="color:#808080">单位：元/吨，现款现汇，货物送到价。</span>') +
      heading('后市预测') +
      text(region.outlook),
    picture: index % 2 ? undefined : picture('lot', index + 1),
  };
}

/** The daily price tables of the regions. */
export const priceReports: ArticleText[] = REGIONS.map(priceReport);
