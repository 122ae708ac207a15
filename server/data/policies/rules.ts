/*
 * Publishes every kind of policy once for each province, with the province's name put into the
 * title and the text. One list of kinds feeds both the policies and their categories. The
 * categories come from a function because that list is a constant declared further down, which
 * could not be read yet while the module loads.
 */
import { monthOf, published } from '../calendar';
import { provinces } from '../places';

export type Policy = {
  articleID: number;
  categoryID: number;
  categoryName: string;
  channelID: number;
  title: string;
  /**
   * HTML that repeats the summary, so showing both says it twice.
   */
  content: string;
  summary: string;
  /**
   * This and `updateTime` come from the calendar's result, which is spread into each policy.
   */
  time: string;
  updateTime: string;
};

/** What authorities publish, by category. */
export const ruleCategories = () => KINDS.map(({ categoryID, categoryName }) => ({ categoryID, categoryName }));

/**
 * The third province of the second kind gets 390001 + 100 + 2 = 390103. Inserting a kind before
 * others shifts their ids.
 */
const FIRST_ID = 390_001;
const CHANNEL = 3;

/**
 * The place of a kind also sets its dates: the first gets 0, 3, 6 and so on, the second 1, 4, 7. A
 * fourth kind would share numbers with the first unless the factor of 3 grows too.
 */
type Kind = { categoryID: number; categoryName: string; title: string; summary: string; points: string[] };

/** The categories of policies, each with what the provinces publish in it. */
const KINDS: Kind[] = [
  {
    categoryID: 31,
    categoryName: '回收体系',
    title: '关于加快构建废旧物资循环利用体系的实施方案',
    summary: '到后年，主要废旧物资回收量年均增长百分之五，新建二十个分拣中心。',
    points: ['完善回收网点，县级以上城市网点覆盖率达到九成。', '推动分拣中心规范化，鼓励企业建设集中加工基地。', '对符合条件的设备更新项目给予贷款贴息。'],
  },
  {
    categoryID: 32,
    categoryName: '财税政策',
    title: '再生资源回收企业增值税简易计税办理指南',
    summary: '明确向自然人收购报废产品“反向开票”的条件、额度与所需资料。',
    points: ['回收企业须完成经营者备案。', '自然人连续十二个月内销售额不超过五百万元。', '收购合同、付款凭证、过磅单保存五年备查。'],
  },
  {
    categoryID: 33,
    categoryName: '钢铁行业',
    title: '钢铁行业超低排放改造与废钢利用补助办法',
    summary: '短流程炼钢企业每利用一吨废钢，按年度核定量给予补助。',
    points: ['申报企业须完成超低排放评估监测。', '废钢来源应为已公告的加工配送企业。', `补助资金于${monthOf(0, 3)}前拨付到位。`],
  },
];

/** Policies for the trade, newest first. */
export const rules: Policy[] = KINDS.flatMap(({ categoryID, categoryName, title, summary, points }, kind) =>
  provinces.map((province, index) => ({
    articleID: FIRST_ID + kind * 100 + index,
    categoryID,
    categoryName,
    channelID: CHANNEL,
    title: `${province}：${title}`,
    summary,
    content: `<p>${province}有关部门近日印发《${title}》。${summary}</p><ol>${points.map((point) => `<li>${point}</li>`).join('')}</ol><p>本办法自印发之日起施行，有效期三年。</p>`,
    ...published(index * 3 + kind, '10:00'),
  })),
);
