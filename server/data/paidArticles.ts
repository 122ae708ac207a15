/*
 * Builds the articles that are sold singly from drafts, adding id, picture and time, and finds
 * them by id.
 */
import { photoOf, picture } from '../pictures';
import { text } from './articles/article';
import { published } from './calendar';

export type PaidArticle = {
  id: number;
  title: string;
  summary: string;
  /** What everybody may read. */
  opening: string;
  /** HTML for those who have paid. */
  body: string;
  picture: string;
  /** Shared as this picture. */
  sharedPicture?: string;
  price: number;
  updateTime: string;
};

/** What a year of all paid articles costs. */
export const YEARLY_PRICE = 298;

/**
 * What is left out here is worked out from the draft's position in the list.
 */
type Draft = Omit<PaidArticle, 'id' | 'picture' | 'updateTime'>;

const DRAFTS: Draft[] = [
  {
    title: '江苏三家电炉厂采购策略深度调查',
    summary: '走访三家电炉企业，梳理其废钢采购节奏、定价方式与结算周期。',
    opening: '过去两周，我们走访了江苏三家以废钢为唯一原料的电炉企业，与采购负责人和送货司机聊了聊他们今年的变化。',
    body:
      text(
        '第一家企业把合同量从七成降到五成，其余随行就市，到厂价每天上午九点更新。送货商普遍反映，卸货等待时间从四小时缩短到一个半小时。',
        '第二家企业开始按料型分开结算，钢筋切粒和剪切料的价差从40元/吨拉大到65元/吨，对加工能力强的基地更为有利。',
        '第三家企业把付款周期改为七天，但对带票资源每吨加价30元。三家企业都表示，三季度的日耗不会高于现在的水平。',
      ),
    price: 19,
  },
  {
    title: '一吨报废汽车能拆出多少钱：从收车到出料的账本',
    summary: '逐项拆解一家持证企业的收入和成本。',
    opening: '一辆整备质量一吨四的家用轿车，进厂价不到两千五百元。拆完之后，它值多少钱？',
    body: text(
      '车身破碎料约占六成重量，按现价折合约1300元；铝制轮毂、水箱和电机合计约420元；三元催化器的价差最大，从80元到900元不等。',
      '扣除人工、场地、危废处置和运输，单车毛利在180元到350元之间。回用件卖得好不好，决定了企业是赚钱还是白忙。',
    ),
    sharedPicture: picture('cars', 4),
    price: 9.9,
  },
];

/**
 * Ids follow the order of `DRAFTS`: 380001, then 380002. A draft put in front of others would
 * shift their ids, so new ones belong at the end.
 */
const FIRST_ID = 380001;

/**
 * Positions 0 and 1 pass 1 and 7 to `published`, six apart.
 */
export const paidArticles: readonly PaidArticle[] = DRAFTS.map((draft, index) => ({
  id: FIRST_ID + index,
  picture: photoOf(draft.title, index + 3),
  updateTime: published(index * 6 + 1, '09:30').updateTime,
  ...draft,
}));

/**
 * Compares as text, so 380001 is found as a number or a string; an unknown id gives undefined.
 */
export const findPaidArticle = (id: unknown) => paidArticles.find((article) => String(article.id) === String(id));
