import { picture, type PictureKind } from '../pictures';
import { person, type Person } from './people';
import { type Place, placeNamed } from './places';

type Trade = {
  /** What the names of such companies end in. */
  ending: string;
  buys: string;
  sells: string;
  /** What those of some cities sell instead, each known for its own goods. */
  goods?: Record<string, string>;
  /** What their photos show in turn; each company begins with another. */
  shown: readonly PictureKind[];
  cities: string;
};

/** Who is in the trade, and where. */
const TRADES = {
  /** Buys scrap, cuts and presses it, and delivers to mills. */
  yard: {
    ending: '再生资源有限公司',
    buys: '重废、中废、轻薄料、边角料',
    sells: '剪切料、压块、破碎料、钢筋切粒',
    shown: ['yard'],
    cities:
      '张家港 江阴 常州 南京 徐州 苏州 上海 杭州 宁波 嘉兴 马鞍山 合肥 芜湖 滁州 唐山 武安 石家庄 沧州 天津 日照 济南 临沂 潍坊 青岛 太原 临汾 鞍山 营口 沈阳 大连 安阳 郑州 许昌 武汉 鄂州 襄阳 长沙 汨罗 广州 佛山 韶关 清远 福州 三明 漳州 南昌 新余 成都 达州 重庆 昆明 贵阳 柳州 南宁 西安 兰州 呼和浩特 包头 长春 哈尔滨',
  },
  /** Takes old cars and household machines apart. */
  dismantler: {
    ending: '报废汽车回收拆解有限公司',
    buys: '报废汽车、报废摩托车、旧家电',
    sells: '破碎料、旧零件、三元催化器',
    shown: ['cars'],
    cities: '上海 苏州 台州 天津 济南 郑州 武汉 广州 成都 沈阳 西安 合肥',
  },
  /** Copper, aluminium, stainless and other non-ferrous scrap. */
  metals: {
    ending: '有色金属有限公司',
    buys: '废铜、废铝、废不锈钢、废锌',
    sells: '光亮铜、铝锭、不锈钢炉料',
    shown: ['copper', 'aluminium', 'stainless'],
    cities: '台州 佛山 清远 汨罗 天津 宁波 鹰潭 临沂 无锡 许昌 上海 苏州 成都 重庆 沈阳 温州',
  },
  paper: {
    ending: '纸业回收有限公司',
    buys: '废黄板纸、废书报',
    sells: '打包黄板纸、打包书页纸',
    shown: ['paper', 'print'],
    cities: '上海 苏州 杭州 广州 济南 郑州 武汉 成都 福州 天津',
  },
  alloy: {
    ending: '铁合金有限公司',
    buys: '矿石、焦炭、合金废料',
    sells: '硅锰、硅铁',
    goods: {
      呼和浩特: '硅铁、高碳铬铁',
      贵阳: '硅锰、高碳锰铁',
      柳州: '高碳锰铁、硅锰',
      太原: '高碳铬铁、低碳铬铁',
      兰州: '硅铁',
      西宁: '硅铁',
      长沙: '钼铁、钒铁',
      南宁: '硅锰、高碳锰铁',
      攀枝花: '钒铁、钛铁',
      包头: '硅铁、镍铁',
    },
    shown: ['alloy', 'mill', 'sacks'],
    cities: '银川 呼和浩特 贵阳 柳州 太原 兰州 西宁 长沙 南宁 安阳 攀枝花 包头',
  },
  /** Makes shears, balers and cranes. */
  maker: {
    ending: '机械制造有限公司',
    buys: '',
    sells: '龙门剪、打包机、抓钢机、破碎线',
    shown: ['crane', 'shear', 'press', 'shredder'],
    cities:
      '江阴 无锡 徐州 济南 青岛 长沙 武汉 马鞍山 广州 天津 常州 苏州 上海 杭州 宁波 郑州 沈阳 大连 成都 重庆 石家庄 合肥 佛山 西安',
  },
  /** Buys ferro-alloys from their makers and sells them to mills. */
  alloyTrade: {
    ending: '合金贸易有限公司',
    buys: '各类铁合金',
    sells: '硅锰、硅铁、铬铁',
    goods: {
      天津: '镍铁、高碳锰铁、硅锰',
      上海: '镍铁、铬铁、钼铁',
      徐州: '硅锰、高碳锰铁',
      武汉: '钒铁、钛铁、硅铁',
      成都: '钒铁、钛铁、铬铁',
      沈阳: '钼铁、钛铁',
      郑州: '钼铁、硅锰',
      太原: '铬铁、镍铁',
    },
    shown: ['sacks', 'alloy'],
    cities: '天津 上海 唐山 石家庄 江阴 徐州 济南 武汉 广州 成都 沈阳 郑州 西安 太原',
  },
  /** Tungsten, molybdenum, antimony, rare earths. */
  minorMetals: {
    ending: '稀有金属有限公司',
    buys: '稀有金属矿、回收料',
    sells: '黑钨精矿、钼铁、废钨钢',
    goods: {
      包头: '氧化镨钕、氧化镝',
      长沙: '锑锭、精铋、黑钨精矿',
      南昌: '氧化镨钕、黑钨精矿',
      南宁: '锑锭、精铋',
      上海: '氧化镨钕、锑锭',
      鹰潭: '氧化镨钕、氧化铽',
      韶关: '精铋、氧化镝',
      娄底: '锑锭',
      柳州: '锑锭、精铋',
      昆明: '精铋、锑锭',
      广州: '氧化镨钕、氧化铽',
      北京: '氧化镨钕、钼铁',
    },
    shown: ['drums', 'lead', 'sacks'],
    cities: '包头 长沙 南昌 南宁 郑州 西安 上海 成都 厦门 三明 鹰潭 韶关 无锡 天津 济南 娄底 柳州 昆明 兰州 广州 沈阳 北京',
  },
  /** Imports iron ore, or digs it. */
  ore: {
    ending: '矿业有限公司',
    buys: '铁矿石',
    sells: 'PB粉、巴混、超特粉、国产精粉',
    shown: ['port', 'ore'],
    cities: '日照 青岛 唐山 天津 湛江 武安 本溪 马鞍山 上海 宁波 秦皇岛 大连',
  },
  /** Rebar and wire for building sites. */
  steel: {
    ending: '钢铁贸易有限公司',
    buys: '螺纹钢、盘螺、线材',
    sells: '三级抗震螺纹钢、盘螺、高线',
    shown: ['rebar', 'coils', 'beams'],
    cities: '上海 南京 杭州 合肥 济南 郑州 武汉 广州 成都 西安 天津 沈阳',
  },
} as const satisfies Record<string, Trade>;

export type TradeName = keyof typeof TRADES;

export type Company = Place & {
  /** The `corpID` of most actions. */
  id: number;
  trade: TradeName;
  name: string;
  /** "江阴恒顺". */
  shortName: string;
  address: string;
  logo: string;
  /** Pictures of the place. */
  photos: string[];
  buys: string;
  sells: string;
  /** What it handles in a month, in tons. */
  capacity: number;
  contacts: Person[];
  introduction?: string;
  /** The account that has applied for the company's place on the lists. */
  ownerId?: number;
};

const NAMES = ['恒顺', '鑫源', '金桥', '永利', '华昌', '顺达', '宏泰', '立信', '德润', '瑞丰', '同兴', '万通', '嘉禾', '天成', '长青', '远航', '旭日'];
const STREETS = ['工业园', '物流园', '港口路', '开发区纬二路', '循环经济产业园'];

const FIRST_ID = 40_001;

const entries = (Object.keys(TRADES) as TradeName[]).flatMap((trade) =>
  TRADES[trade].cities.split(' ').map((city) => ({ trade, city })),
);

function company({ trade, city }: { trade: TradeName; city: string }, index: number): Company {
  const { ending, buys, sells, goods, shown }: Trade = TRADES[trade];
  const place = placeNamed(city);
  const shortName = city + NAMES[(index * 5) % NAMES.length];
  return {
    ...place,
    // Those of one city do not stand on one spot.
    lng: place.lng + ((index * 13) % 17) / 100 - 0.08,
    lat: place.lat + ((index * 7) % 15) / 100 - 0.07,
    id: FIRST_ID + index,
    trade,
    name: shortName + ending,
    shortName,
    address: `${place.province === city ? '' : place.province}${city}${STREETS[index % STREETS.length]}${6 + ((index * 29) % 380)}号`,
    logo: picture('logo', FIRST_ID + index),
    photos: [0, 1, 2].map((number) => picture(shown[(index + number) % shown.length], Math.floor(index / shown.length) + number)),
    buys,
    sells: goods?.[city] ?? sells,
    capacity: 500 + ((index * 17) % 40) * 500,
    contacts: [person(200 + index * 2), person(201 + index * 2)],
  };
}

/** Some 190 companies of the trade, all made up. Those of users join them. */
const listed: Company[] = entries.map(company);
export const companies: readonly Company[] = listed;

/** Puts a user's company on the lists, before all others. */
export function enlist(applicant: Omit<Company, 'id' | 'shortName' | 'logo' | 'capacity'>): void {
  const id = FIRST_ID + listed.length;
  const logo = picture('logo', id);
  const photos = applicant.photos.length ? applicant.photos : [logo];
  listed.unshift({ ...applicant, id, shortName: applicant.name, logo, photos, capacity: 0 });
}

export const companiesIn = (trade: TradeName) => companies.filter((one) => one.trade === trade);

export const findCompany = (id: unknown) => companies.find((one) => String(one.id) === String(id));
