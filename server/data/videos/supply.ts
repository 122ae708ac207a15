/*
 * Keeps the traders' videos in memory, so whatever is published or withdrawn lasts only until the
 * server stops. The list starts with 66 samples made from the goods below. publishVideo puts a new
 * one in front of the shared array, while withdrawVideo replaces that array by a shorter one.
 * Callers should therefore ask supplyVideos again rather than hold on to an earlier answer.
 */
import type { SupplyVideoItem } from '../../../src/pages/media/videos/supplyVideo';
import type { Account } from '../../users/accounts';
import { now, published } from '../calendar';
import { person } from '../people';
import { placeNamed } from '../places';
import { clipOf, coverOf, filmOf } from './clips';

/** What is offered or looked for, each kind in six places. */
const GOODS: readonly (readonly string[])[] = [
  [
    '上海：报废车拆解料，日处理80台',
    '武汉：报废货车车架切割，每天出料30吨',
    '成都：拆车发动机、变速箱整批出，可看货',
    '沈阳：报废公交车12辆，电池已拆，手续齐全',
    '西安：驾驶室压块装车，一车32吨',
    '合肥：轿车车架剪切料，分车型堆放',
  ],
  [
    '唐山：剪切料打包全过程，当日可提',
    '邯郸：边角料打包，一块一吨二，装车快',
    '徐州：新到打包机试机，一小时出料12吨',
    '安阳：轻薄料打包，断面干净，可直接入炉',
    '临沂：彩钢瓦打包，泡沫已去净',
    '营口：打包料整船发货，量大可议',
  ],
  [
    '佛山：铝料分选打包，边看边聊价格',
    '清远：型材白料除胶条，现场看成色',
    '台州：生铝熟铝分选线，杂质一目了然',
    '汨罗：易拉罐压包，一包60公斤',
    '长葛：废铝线剥皮，铝杆干净无油',
    '滨州：铝板边料20吨，牌号清楚',
  ],
  [
    '江阴：码头重废装船，现场过磅，长期供应',
    '张家港：重废到船卸货，料型一看便知',
    '芜湖：重废装船前检验，扣杂当场说清',
    '九江：船运重废1200吨，两天装完',
    '黄石：码头重废堆场，水运省一半运费',
    '南京：重废集港，拼船发货可谈',
  ],
  [
    '无锡：不锈钢边角料45吨，过磅装车',
    '温州：304冲压边料，光谱仪现场打',
    '宁德：不锈钢炉料进厂，验料全程拍给你看',
    '佛山：201和304混料分拣，半天分完一车',
    '宁波：316管件拆解料8吨，附化验单',
    '泉州：不锈钢水槽冲片边料，干净无油',
  ],
  [
    '武安：钢厂急收重废，现款结算',
    '马鞍山：钢厂料场卸重废，判级过程公开',
    '日照：急收重废，每天40车，随到随卸',
    '韶关：钢厂长期收重废，可预约排队',
    '三明：重废送厂价随行就市，带票优先',
    '鄂州：收重废、中废，磅房夜里不停',
  ],
  [
    '天津：厚度6mm以上重废800吨，可开专票',
    '济南：拆迁重废350吨，已切成80公分',
    '常州：设备底座拆下的重废，块块过百斤',
    '郑州：重废现货500吨，抓钢机装车',
    '南昌：桥梁重废200吨，厚板为主',
    '长沙：重废清场，三天内提完优惠',
  ],
  [
    '临汾：破碎料堆比重1.2以上，长期供货',
    '新余：破碎料出料实拍，磁选两遍',
    '阳江：破碎料装船，堆比重现场称',
    '达州：破碎料600吨，干料无土',
    '包头：铁皮破碎料，颗粒均匀',
    '柳州：破碎料每天三车，直送钢厂',
  ],
  [
    '长春：冲压边角料压块，含铁量高',
    '重庆：汽配厂边料压块，一块80公斤',
    '广州：铁丝压块，密度2.2以上',
    '芜湖：轻薄料压块240吨，断面随便看',
    '襄阳：车桥厂边料压块，不夹杂、不带油',
    '宁波：彩钢瓦压块降价清仓，先到先得',
  ],
  [
    '石家庄：求购钢筋切粒，每天十车',
    '太原：求购钢筋头，长度20公分以内',
    '徐州：求购圆钢料头，送到付现款',
    '昆明：求购工地钢筋，上门切割、自带车辆',
    '兰州：求购钢筋切头500吨，可预付定金',
    '贵阳：求购管头、料头，有多少收多少',
  ],
  [
    '江阴：船板拆解料，整船出售',
    '大连：船板拆解料1500吨，厚度12mm以上',
    '宁波：渔船船板，油漆已除',
    '青岛：拆船现场，船板切成一米五',
    '湛江：船板料装车，板面平整无夹层',
    '福州：旧货轮船板600吨，可分批提货',
  ],
];

const FIRST_ID = 640_001;
/**
 * Has to match the number of places in each kind of goods; a greater number would read past the
 * end of a row and fail at the split.
 */
const ROUNDS = 6;

/**
 * Takes one text of each kind before it comes to the second of any. Index 13, with 11 kinds, is
 * kind 2 and place 1, the text from 清远.
 */
let videos: SupplyVideoItem[] = Array.from({ length: GOODS.length * ROUNDS }, (_, index) => {
  const comment = GOODS[index % GOODS.length][Math.floor(index / GOODS.length)];
  // The full-width colon parts the place from the title. A second one in the same text would cut
  // the title short, as only two parts are kept.
  const [town, title] = comment.split('：');
  const clip = clipOf(title);
  const { province, city, district } = placeNamed(town);
  // In createAt, five videos share each step back and the second number falls by 7 with every
  // index, down to 545 for the last, which keeps the samples in falling order.
  return {
    id: FIRST_ID + index,
    feedTypeVideo: filmOf(clip),
    feedType: title,
    address: `${province} ${city} ${district}`,
    createAt: published(Math.floor(index / 5), 1000 - index * 7).updateTime,
    // Some people leave no number; the customer service takes their calls.
    sms: index % 9 === 4 ? null : person(300 + index).tel,
    comment,
    coverPic: coverOf(clip),
  };
});
/**
 * Starts right behind the samples, at 640067, and only ever rises, so the id of a withdrawn video
 * is not given out again.
 */
let nextId = FIRST_ID + videos.length;

/** What traders show on video of what they sell or look for, newest first. */
export const supplyVideos = (): readonly SupplyVideoItem[] => videos;

export const findSupplyVideo = (id: unknown) => videos.find((video) => String(video.id) === String(id));

/** Answers with the video's id. */
export function publishVideo({ sms }: Account, film: string, cover: string, title: string, address: string): number {
  const id = nextId++;
  // The trader writes one title, which serves both as the heading and as the comment; the samples
  // have the place in their comment as well.
  const shown = { feedTypeVideo: film, coverPic: cover, feedType: title, comment: title, address, sms };
  // Goes to the front, because the list is kept newest first and is not sorted when it is read.
  videos.unshift({ id, createAt: now(), ...shown });
  return id;
}

export function withdrawVideo(id: unknown): void {
  // An id that no video has leaves the list as it was, without an error.
  videos = videos.filter((video) => String(video.id) !== String(id));
}
