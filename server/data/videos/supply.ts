import type { SupplyVideoItem } from '../../../src/pages/media/videos/supplyVideo';
import type { Account } from '../../users/accounts';
import { now, published } from '../calendar';
import { person } from '../people';
import { placeNamed } from '../places';
import { clipOf, coverOf, DAMAGED_FILM, filmOf } from './clips';

/** What is offered or looked for, and in which places. */
const GOODS: [title: string, places: string][] = [
  ['报废车拆解料，日处理80台', '上海 武汉 成都 沈阳 西安 合肥'],
  ['剪切料打包全过程，当日可提', '唐山 邯郸 徐州 安阳 临沂 营口'],
  ['铝料分选打包，边看边聊价格', '佛山 清远 台州 汨罗 长葛 滨州'],
  ['码头重废装船，现场过磅，长期供应', '江阴 张家港 芜湖 九江 黄石 南京'],
  ['不锈钢边角料45吨，过磅装车', '无锡 温州 宁德 佛山 宁波 泉州'],
  ['钢厂急收重废，现款结算', '武安 马鞍山 日照 韶关 三明 鄂州'],
  ['厚度6mm以上重废800吨，可开专票', '天津 济南 常州 郑州 南昌 长沙'],
  ['破碎料堆比重1.2以上，长期供货', '临汾 新余 阳江 达州 包头 柳州'],
  ['冲压边角料压块，含铁量高', '长春 重庆 广州 芜湖 襄阳 宁波'],
  ['求购钢筋切粒，每天十车', '石家庄 太原 徐州 昆明 兰州 贵阳'],
  ['船板拆解料，整船出售', '江阴 大连 宁波 青岛 湛江 福州'],
];

const FIRST_ID = 640_001;
const ROUNDS = 6;
/** Which one can't be played. */
const DAMAGED = 6;

let videos: SupplyVideoItem[] = Array.from({ length: GOODS.length * ROUNDS }, (_, index) => {
  const [title, places] = GOODS[index % GOODS.length];
  const clip = clipOf(title);
  const town = places.split(' ')[Math.floor(index / GOODS.length)];
  const { province, city, district } = placeNamed(town);
  return {
    id: FIRST_ID + index,
    feedTypeVideo: index === DAMAGED ? DAMAGED_FILM : filmOf(clip),
    feedType: title,
    address: `${province} ${city} ${district}`,
    createAt: published(Math.floor(index / 5), 1000 - index * 7).updateTime,
    // Some people leave no number; the customer service takes their calls.
    sms: index % 9 === 4 ? null : person(300 + index).tel,
    comment: `${town}：${title}`,
    coverPic: coverOf(clip),
  };
});
let nextId = FIRST_ID + videos.length;

/** What traders show on video of what they sell or look for, newest first. */
export const supplyVideos = (): readonly SupplyVideoItem[] => videos;

export const findSupplyVideo = (id: unknown) => videos.find((video) => String(video.id) === String(id));

/** Answers with the video's id. */
export function publishVideo({ sms }: Account, film: string, cover: string, title: string, address: string): number {
  const id = nextId++;
  const shown = { feedTypeVideo: film, coverPic: cover, feedType: title, comment: title, address, sms };
  videos.unshift({ id, createAt: now(), ...shown });
  return id;
}

export function withdrawVideo(id: unknown): void {
  videos = videos.filter((video) => String(video.id) !== String(id));
}
