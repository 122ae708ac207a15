/*
 * Unfolds one table of subjects into the video categories and the editors' videos, once, when the
 * module loads. Each subject's titles are split and given a clip, then dealt out in rounds, one
 * video of each subject at a time. The position in that final order decides a video's id, date and
 * counts, so a change to the table moves these too.
 */
import type { VideoCategory } from '../../../src/pages/media/videos/video';
import { photoOf } from '../../pictures';
import { published } from '../calendar';
import { type Clip, clipOf } from './clips';

type Category = Required<Pick<VideoCategory, 'name' | 'description'>> & { id: number; icon: string };

export type EditorialVideo = {
  videoID: number;
  categoryID: number;
  clip: Clip;
  title: string;
  intro: string;
  updateTime: string;
  /** Date and time. */
  publishedAt: string;
  /**
   * Derived from the index so that it jumps about: index 11 gives 320 + 4367 = 4687, index 12
   * wraps round to 320 + 64 = 384.
   */
  hits: number;
  praises: number;
};

/**
 * Spaces separate the titles, so none may contain one. Every subject needs as many titles as the
 * first, which sets the number of rounds: a shorter row would break the loading, and what a longer
 * one has beyond that would be left out.
 */
const SUBJECTS: [id: number, name: string, description: string, titles: string][] = [
  [2, '废钢', '每天一条，看懂废钢料型和走势', '重废怎么分级 轻薄料扣杂现场 钢厂门口排队实拍 打包块断面辨真假 沙钢调价解读 码头到货一览 破碎线走一圈 春节前该不该囤货'],
  [1, '废有色', '铜铝铅锌，现场教你看料', '光亮铜怎么认 铝型材除胶条 废电机拆铜 轮毂熔炼现场 废铅回收新规 铜价夜盘点评 黄杂铜含量实测 锌合金分选'],
  [7, '废不锈钢', '200系到400系，一磁一光就明白', '304和201怎么分 光谱仪入门 佛山市场早市 边角料打包 镍价与废不锈 退火炉料验收 无锡仓库探访 430料走势'],
  [6, '铁合金', '硅锰硅铁铬铁，产区最新消息', '硅锰产区开工率 内蒙电价影响 高碳铬铁招标 粒度怎么验 硅铁出口观察 钢招价格解读 锰矿港口库存 合金仓储要点'],
  [9, '钢铁', '钢厂、成材和库存的每周盘点', '螺纹社库拐点 热卷出口报价 高炉检修汇总 电炉利润测算 冬储政策对比 钢坯早盘 板材订单走访 限产消息解读'],
  [3, '铁矿石', '港口、海运与品位', '港口库存周报 粉矿与块矿 海运费怎么看 品位溢价说明 疏港量解读 球团需求 到港预报 矿山发运'],
  [4, '报废车', '从拆解线到动力电池', '拆解线全流程 三元催化怎么估价 动力电池拆解 报废手续一次讲清 五大总成再利用 安全气囊处理 车架剪切 油液回收'],
  [5, '废纸', '国废、外废和纸厂采购', '黄板纸分级 水分怎么测 纸厂停机影响 打包站探访 书本纸行情 纸浆与废纸 采购价一览 仓库防火'],
  [8, '再生塑料', '造粒、分选与新料价差', '瓶片清洗线 造粒机选型 薄膜料分选 新旧料价差 改性厂采购 颜色分选机 破碎料含水 出口标准'],
  [10, '设备', '打包机、破碎机、抓钢机实测', '打包机选型 抓钢机油耗 破碎机换锤头 龙门剪保养 金属分选机 地磅校准 除尘设备 液压油更换'],
];

const FIRST_ID = 645_001;

export const videoCategories: readonly Category[] = SUBJECTS.map(([id, name, description]) => ({
  id,
  name,
  description,
  icon: photoOf(name, id),
}));

/**
 * The title is tried first for a clip; the subject's name and description help out when it names
 * nothing filmed.
 */
const byCategory = SUBJECTS.map(([categoryID, name, description, titles]) =>
  titles.split(' ').map((title) => ({ categoryID, title, clip: clipOf(title, name, description) })),
);

/** What the editors have filmed, newest first; the subjects take turns. */
export const editorialVideos: readonly EditorialVideo[] = byCategory[0]
  .flatMap((_, round) => byCategory.map((videos) => videos[round]))
  .map(({ categoryID, title, clip }, index) => {
    // Two videos share each step back: indexes 4 and 5 both give 2, with 1020 for the first and
    // 780 for the second.
    const publishedAt = published(Math.floor(index / 2), 1020 - (index % 2) * 240).updateTime;
    return {
      videoID: FIRST_ID + index,
      categoryID,
      clip,
      title,
      intro: `${title}：现场实拍，老师傅边看边讲，有问题留言。`,
      updateTime: publishedAt.slice(0, 10),
      publishedAt,
      hits: 320 + ((index * 397) % 4700),
      praises: 8 + ((index * 31) % 160),
    };
  });

/**
 * Compares as text, so an id from an address finds its video as well as a number does.
 */
export const findVideo = (id: unknown) => editorialVideos.find(({ videoID }) => String(videoID) === String(id));
