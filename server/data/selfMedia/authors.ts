import { sampleAccounts } from '../../users/accounts';
import { picture } from '../../pictures';

/** A self-media account: who writes under a name of their own. */
export type Author = {
  /** Of the company that it belongs to. */
  corpID: number;
  zelvoSignID: number;
  nickname: string;
  avatar: string;
  introduction: string;
  /** 2 for those whose identity was checked. */
  zelvoSignLevel: number;
  /** Followers that the sample data makes up. */
  oldFans: number;
};

/** One of the sample, whom it lets write. */
export type DiaryAuthor = Author & {
  /** The product whose market the author follows from day to day. */
  productId: number;
};

type Entry = [nickname: string, introduction: string, zelvoSignLevel: number, productId: number];

const author = (
  number: number,
  ...[nickname, introduction, zelvoSignLevel, productId]: Entry
): DiaryAuthor => ({
  corpID: 30_000 + number,
  zelvoSignID: 8_000 + number,
  nickname,
  avatar: picture('person', 30 + number),
  introduction,
  zelvoSignLevel,
  oldFans: 320 + ((number * 7919) % 9_000),
  productId,
});

/** Who else writes, with the fields of `author` after the number. */
const OTHERS: readonly Entry[] = [
  ['江阴码头老周', '长江边上三十年，看船就知道行情', 2, 1_716_001],
  ['小朱跑钢厂', '一周跑五家厂，结算、扣杂、排队都告诉你', 1, 1_716_002],
  ['常熟废钢姐妹花', '两姐妹的废钢场，开了十二年', 1, 1_716_003],
  ['徐州老马打包站', '', 1, 1_716_504],
  ['宁波港再生料', '进口再生钢铁原料与沿海船货', 2, 1_716_207],
  ['合肥拆迁队长', '拆旧厂房、旧设备，现场估价', 1, 1_716_109],
  ['太行山下的废钢人', '武安、邯郸一带的钢厂动态', 1, 1_716_011],
  ['天津北辰剪切厂', '剪切料、钢筋切粒，日产三百吨', 2, 1_716_212],
  ['济南重废调度室', '', 1, 1_716_013],
  ['东北废钢大哥', '唠唠沈阳、鞍山的到货和价格', 1, 1_716_017],
  ['武汉长江废钢网格员', '沿江七市，每天一报', 2, 1_716_020],
  ['湘钢门口的小店', '给司机做饭，也听司机讲行情', 1, 1_716_021],
  ['粤北阿坤', '韶关、清远的轻薄料与压块', 1, 1_716_522],
  ['重庆山城废料铺', '山路运费贵，账要算细', 1, 1_716_027],
  ['铸造料老丁', '机床铸件、刹车盘，专做铸造厂', 2, 1_717_000],
  ['模具钢分拣员', '一台光谱仪走天下', 1, 1_718_004],
  ['佛山不锈钢大玲', '澜石市场早市价格与成交', 2, 4_861_001],
  ['温州炉料老金', '不锈钢炉料配比与采购心得', 1, 4_861_004],
  ['纸厂门外', '废黄板纸涨跌，打包站最先知道', 1, 981_000],
  ['塑料再生小课堂', '从瓶片到颗粒，讲给外行听', 2, 961_000],
  ['拆车场日记', '报废汽车拆解的每一分利润', 1, 27_061_000],
  ['螺纹钢早知道', '每天八点半，华东螺纹开盘前瞻', 2, 112_000],
  ['工地材料员小何', '工地用多少钢，我先看见', 1, 112_001],
  ['唐山带钢老赵', '钢坯、带钢、型钢一条街', 2, 31_000],
  ['方坯观察', '唐山钢坯出厂价与库存', 1, 35_000],
  ['日照港矿石笔记', '压港、疏港与现货成交', 2, 361_000],
  ['焦炭提降提涨', '焦企和钢厂，到底谁说了算', 1, 381_000],
  ['铜价与生活', '三十年铜贸易商的随笔', 2, 71_000],
  ['台州光亮铜老林', '光亮铜、紫铜、黄杂铜现金收', 1, 201_000],
  ['铝锭仓库管理员', '', 1, 72_000],
  ['汨罗废铝圈', '型材白料、轮毂、易拉罐每日报价', 1, 202_002],
  ['硅锰厂长说', '宁夏工厂一线，电费和矿价一起算', 2, 521_000],
  ['稀土老表', '赣州的氧化镨钕，一天一个价', 1, 2_202_001],
  ['电瓶回收合规指南', '有证经营，少走弯路', 2, 204_000],
];

export const diaryAuthors: readonly DiaryAuthor[] = [
  author(2, '唐山鑫达刘敏', '唐山丰润加工基地负责人，每天聊聊到货与价格', 1, 1_716_010),
  author(4, '马鞍山顺发', '二十年废钢老兵，只讲一线看到的事', 2, 1_716_208),
  author(6, '佛山金源黄生', '珠三角废铝、废铜行情与实操', 1, 201_001),
  author(8, '西南电炉小唐', '电炉厂采购，谈谈需求端的真实情况', 2, 1_716_027),
  { ...author(21, '老孙说废钢', '用数据看周期，用常识做生意', 2, 1_716_000), corpID: sampleAccounts.author.id },
  author(22, '不锈钢阿强', '无锡市场早市探访，304、201现货与废料', 1, 4_861_000),
  ...OTHERS.map((entry, index) => author(23 + index, ...entry)),
];

const known: Author[] = [...diaryAuthors];

/** Grows as users open accounts; lists must ask it anew each time. */
export const authors: readonly Author[] = known;

export const authorOfCorp = (corpID: unknown) => known.find((one) => String(one.corpID) === String(corpID));

let lastId = 9_000;

/** An account that a user opens. */
export function addAuthor(given: Omit<Author, 'zelvoSignID' | 'oldFans'>): Author {
  const added = { ...given, zelvoSignID: ++lastId, oldFans: 0 };
  known.push(added);
  return added;
}
