import { sampleAccounts } from '../../accounts';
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

const author = (
  number: number,
  nickname: string,
  introduction: string,
  zelvoSignLevel: number,
  productId: number,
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

export const diaryAuthors: readonly DiaryAuthor[] = [
  author(2, '唐山鑫达刘敏', '唐山丰润加工基地负责人，每天聊聊到货与价格', 1, 1_716_010),
  author(4, '马鞍山顺发', '二十年废钢老兵，只讲一线看到的事', 2, 1_716_208),
  author(6, '佛山金源黄生', '珠三角废铝、废铜行情与实操', 1, 201_001),
  author(8, '西南电炉小唐', '电炉厂采购，谈谈需求端的真实情况', 2, 1_716_027),
  { ...author(21, '老孙说废钢', '用数据看周期，用常识做生意', 2, 1_716_000), corpID: sampleAccounts.author.id },
  author(22, '不锈钢阿强', '无锡市场早市探访，304、201现货与废料', 1, 4_861_000),
];

const known: Author[] = [...diaryAuthors];

/** Grows as users open accounts; lists must ask it anew each time. */
export const authors: readonly Author[] = known;

export const findAuthor = (zelvoSignID: unknown) =>
  known.find((one) => String(one.zelvoSignID) === String(zelvoSignID));

export const authorOfCorp = (corpID: unknown) => known.find((one) => String(one.corpID) === String(corpID));

let lastId = 9_000;

/** An account that a user opens. */
export function addAuthor(given: Omit<Author, 'zelvoSignID' | 'oldFans'>): Author {
  const added = { ...given, zelvoSignID: ++lastId, oldFans: 0 };
  known.push(added);
  return added;
}
