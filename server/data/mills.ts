import { picture } from '../pictures';
import { person, type Person } from './people';
import { type Place, placeNamed } from './places';

export type Mill = Place & {
  id: number;
  name: string;
  /** Without its city: "香山钢铁". */
  shortName: string;
  /** With electric furnaces, which melt scrap only, instead of blast furnaces. */
  isElectric: boolean;
  /** Buys nothing at present. */
  isClosed: boolean;
  logo: string;
  address: string;
  /** Who takes deliveries. */
  contacts: Person[];
};

/** The mills of each city; one with electric furnaces has a star. */
const MILLS: Record<string, string> = {
  张家港: '香山 *凤凰岭',
  江阴: '君山 *暨阳特钢',
  常州: '*淹城',
  南京: '栖霞岭',
  徐州: '*云龙湖',
  唐山: '陡河 曹妃湾 *景忠山',
  武安: '古塔 *鼓山',
  石家庄: '滹沱河',
  秦皇岛: '北海湾',
  沧州: '渤新湾',
  日照: '奎山 *岚海',
  济南: '泉城岭',
  临沂: '*沂河湾',
  潍坊: '鸢都特钢',
  邹平: '*黛溪',
  太原: '晋阳湖',
  临汾: '尧乡 *汾河湾',
  长治: '漳泽',
  运城: '鹳雀',
  鞍山: '千山岭 *汤岗',
  营口: '辽河口 *望儿山',
  本溪: '太子河',
  抚顺: '*浑河特钢',
  马鞍山: '采石矶 *翠螺山',
  合肥: '*庐阳湖',
  芜湖: '赭山',
  池州: '*秋浦河',
  滁州: '*醉翁岭',
  安阳: '殷墟岭 *洹河',
  新乡: '*牧野湖',
  南阳: '*白河湾',
  信阳: '贤山',
  武汉: '东湖岭',
  鄂州: '*樊口 梁子湖',
  黄石: '磁湖特钢',
  襄阳: '*隆中岭',
  荆州: '*沙头',
  韶关: '丹霞岭 *浈江',
  广州: '*白云岭',
  阳江: '*海陵湾',
  湛江: '硇洲',
  三明: '麒麟山 *沙溪口',
  福州: '*鼓岭',
  漳州: '*九龙江',
  宁德: '*三都湾',
  达州: '凤凰山',
  攀枝花: '金沙湾',
  成都: '*锦水 *青城岭',
  内江: '*甜城湖',
  新余: '仰天岗 *仙女湖',
  九江: '浔阳楼',
  萍乡: '玉湖 *武功岭',
};

const FIRST_ID = 1001;
/** One in so many mills buys nothing at present. */
const CLOSED = 23;

const entries = Object.entries(MILLS).flatMap(([city, names]) => names.split(' ').map((name) => [city, name]));

/** A mill that is the `index`th of its kind. */
export function millAt(city: string, shortName: string, firstId: number, index: number): Mill {
  const id = firstId + index;
  return {
    ...placeNamed(city),
    id,
    name: `${city}${shortName}`,
    shortName,
    isElectric: false,
    isClosed: index % CLOSED === CLOSED - 1,
    logo: picture('logo', id),
    address: `${city}市钢城大道${18 + ((index * 37) % 900)}号`,
    contacts: [person(index * 2), person(index * 2 + 1)].slice(index % 3 ? 0 : 1),
  };
}

/** Some seventy steel mills in twelve provinces. All are made up. */
export const mills: readonly Mill[] = entries.map(([city, marked], index) => {
  const name = marked.replace('*', '');
  const shortName = name.endsWith('钢') ? name : `${name}钢铁`;
  return { ...millAt(city, shortName, FIRST_ID, index), isElectric: marked.startsWith('*') };
});

export const findMill = (id: unknown) => mills.find((mill) => String(mill.id) === String(id));
