/*
 * Holds the articles that are written out in full, in the shape they share with the generated
 * diary entries. The list is built once on loading, so the price change quoted in the first story
 * is worked out then. The index of the accounts numbers these stories before the diaries, from
 * 340001 on, and later tells them apart by those lowest ids.
 */
import { picture } from '../../pictures';
import { productIn } from '../commodities';
import { marketChange, movedBy } from '../marketMoves';

/** An article as the composer writes it: texts and pictures in the author's order. */
export type Story = {
  title: string;
  /** The place of the author in the list of authors. */
  by: number;
  /**
   * For a story this passes through lastDayAt with the clock before publishing; a diary entry
   * keeps its day and is dropped unless hasCome accepts it.
   */
  day: number;
  channelID: number;
  /**
   * Hours and minutes in two digits, such as 09:20.
   */
  clock: string;
  /**
   * Without it the article's list of pictures stays empty, even if the blocks contain some.
   */
  cover?: string;
  blocks: string[];
  isPinned?: boolean;
};

/** What authors have written at length. */
export const stories: Story[] = [
  {
    title: '老孙说废钢：接下来还有多少空间？三个信号值得留意',
    by: 4,
    day: 0,
    channelID: 601,
    clock: '09:20',
    isPinned: true,
    cover: picture('yard', 60),
    blocks: [
      `一个月下来，张家港重废${movedBy(marketChange([productIn('张家港', '重废≥6mm')], 0, 30), '元/吨')}，很多朋友问我，接下来怎么走？我不猜，只看三个信号。`,
      '第一，钢厂的到货车数。沿江几家厂连续三天到货低于两千吨，说明低价已经收不到货，场地开始惜售。',
      picture('yard', 61),
      '第二，铁水成本和废钢的价差。价差回到一百二十元以上时，长流程厂会主动加废钢，这是最实在的需求。',
      '第三，螺纹的成交。成材走不动，废钢涨价就是空中楼阁。三个信号现在亮了一个半，所以我的建议是：库存不过三天，价格合适就走，别赌方向。',
    ],
  },
  {
    title: '一线基地走访：到货量下降背后，是谁在惜售',
    by: 1,
    day: 1,
    channelID: 601,
    clock: '11:25',
    cover: picture('lot', 62),
    blocks: [
      '这周跑了马鞍山、当涂、芜湖六家基地，平均到货比上月少了三成。老板们的说法很一致：小场地不卖了。',
      picture('lot', 63),
      '为什么不卖？一是前期收货价高，现在出货每吨亏四十到六十元；二是年底结账，手里现金够用，不急着变现。',
      '有一家基地把收货价每吨提了二十元，第二天到货就多了一倍。货是有的，只是价格没到位。',
    ],
  },
  {
    title: '手把手教你看懂钢厂扣杂，少吃一半亏',
    by: 3,
    day: 2,
    channelID: 604,
    clock: '09:30',
    cover: picture('mill', 64),
    blocks: [
      '在电炉厂做采购六年，看过的扣杂单有几千张。扣杂不是黑箱，大部分扣点都能提前算出来。',
      '水分、泥土、油污、不合格料，这四项占了九成。下雨天装车不盖篷布，光水分就能扣掉一个点。',
      picture('truck', 65),
      '送货前做三件事：车厢扫干净，轻薄料和重料分开装，密封件全部挑出来。做到这三条，扣点一般不超过百分之一点五。',
      '对判级有异议，当场提，别等过完磅。厂里都有复检流程，照片和视频最有说服力。',
    ],
  },
  {
    title: '废不锈钢散户记账本：一吨料的真实利润',
    by: 5,
    day: 3,
    channelID: 602,
    clock: '16:05',
    cover: picture('stainless', 66),
    blocks: [
      '很多人觉得不锈钢利润高，我把上个月的账摊开给大家看：收304边料平均九千二，卖出九千三百五，毛利一百五。',
      '扣掉人工四十、运费三十五、资金占用十五、损耗二十，一吨净赚四十元。一个月走八十吨，三千二百元。',
      '真正赚钱的是分拣。混料里挑出316，一吨多卖八千。所以光谱仪不是成本，是利润。',
    ],
  },
  {
    title: '跑了三个码头，聊聊进口再生钢铁原料的真实成本',
    by: 0,
    day: 4,
    channelID: 606,
    clock: '10:10',
    cover: picture('port', 67),
    blocks: [
      '天津港、京唐港、曹妃甸，三个码头跑下来，把进口再生钢铁原料的账算了一遍。',
      '日本重型料到岸价三百二十五美元，加上港杂、检验、短驳，进厂成本比国产重废高出六十到九十元。',
      picture('lot', 68),
      '那为什么还有厂要买？因为料型稳定、杂质低、回收率高两个点，算到钢水里差价就平了。适合做优特钢的厂，不适合螺纹厂。',
    ],
  },
];
